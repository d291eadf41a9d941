/** Returns the props by which tests and screen readers find a component. */
export const setTestId = (label?: string) => (label ? { 'content-desc': label, contentDescription: label, accessibilityLabel: label } : {});
