/** Only needed in browsers. */
export const useFocusOnWayOut = (_isVisible: boolean) => {};
