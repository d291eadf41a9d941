import { focusManager, QueryClient } from '@tanstack/react-query';
import { AppState } from 'react-native';

/** Cache for server responses. It is cleared on log-out, because its keys don't contain the cleaner. */
export const queryClient = new QueryClient({
  defaultOptions: {
    // Without a connection, requests fail at once instead of waiting for one.
    queries: { retry: false, refetchOnWindowFocus: true, networkMode: 'always' },
  },
});

focusManager.setEventListener((setFocused) => {
  const subscription = AppState.addEventListener('change', (state) => setFocused(state === 'active'));
  return () => subscription.remove();
});
