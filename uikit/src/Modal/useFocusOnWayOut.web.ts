import { useEffect } from 'react';

/**
 * In a browser, a modal traps the focus until it has closed, and then returns it to the element that had it before. With this hook, an
 * element that is touched during the closing animation keeps the focus and receives all typed text.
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
