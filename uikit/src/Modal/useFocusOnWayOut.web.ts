import { useEffect } from 'react';

/**
 * In a browser a dialog takes the focus back from everything outside it until it is gone, and then returns it to what had it before.
 * Somebody quick has gone on by then: what they have touched since the dialog began to leave keeps the focus, and all that they type.
 */
export function useFocusOnWayOut(isVisible: boolean) {
  useEffect(() => {
    if (isVisible) return;
    const keepFromDialog = (event: FocusEvent) => event.stopPropagation();
    window.addEventListener('focus', keepFromDialog, true);
    return () => {
      window.removeEventListener('focus', keepFromDialog, true);
      const touched = document.activeElement;
      if (touched instanceof HTMLElement && touched !== document.body) queueMicrotask(() => touched.focus());
    };
  }, [isVisible]);
}
