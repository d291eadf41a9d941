/**
 * Returns props with the id as the label, which screen readers read instead of the text. Unlike the app's `setTestId`, it sets no test id.
 */
export const setTestId = (label?: string) => (label ? { 'content-desc': label, contentDescription: label, accessibilityLabel: label } : {});
