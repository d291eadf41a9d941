/** On a phone a dialog that leaves holds nothing back. */
export const useFocusOnWayOut = (_isVisible: boolean) => {};
