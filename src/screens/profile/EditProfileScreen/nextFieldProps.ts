/** Returns props for a text input whose Return key moves on to the next field. */
export const nextFieldProps = (next: () => void) => ({ returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: next }) as const;
