import { useMountEffect } from '../../../hooks/useMountEffect';
import { track } from '../../../services/analytics';

/** Tells the analytics service when a page shows and when it goes. */
export function usePageView(page: string) {
  useMountEffect(() => {
    track(`Page View - ${page} - Start`);
    return () => track(`Page View - ${page} - Finish`);
  });
}
