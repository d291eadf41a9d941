import { useMountEffect } from '../../../hooks/useMountEffect';
import { track } from '../../../services/analytics';

export function usePageView(page: string) {
  useMountEffect(() => {
    track(`Page View - ${page} - Start`);
    return () => track(`Page View - ${page} - Finish`);
  });
}
