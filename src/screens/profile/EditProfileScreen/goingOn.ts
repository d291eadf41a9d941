/** Return leads from field to field. */
export const goingOn = (next: () => void) => ({ returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: next }) as const;
