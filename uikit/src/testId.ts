/** Makes a control findable by its label, for tests and screen readers; nothing without a label. */
export const setTestId = (label?: string) => (label ? { 'content-desc': label, contentDescription: label, accessibilityLabel: label } : {});
