import { focusManager, QueryClient } from '@tanstack/react-query';
import { AppState } from 'react-native';

/** The cache of what screens have read from the platform. Log-out empties it: its entries don't say whose they are. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // Without a connection a request fails at once and says so, instead of waiting for one.
    queries: { retry: false, refetchOnWindowFocus: true, networkMode: 'always' },
  },
});

focusManager.setEventListener((setFocused) => {
  const subscription = AppState.addEventListener('change', (state) => setFocused(state === 'active'));
  return () => subscription.remove();
});
