/*
 * Tests the admin session through its hook, inside the real provider: first switched by hand, then
 * restored from the request headers.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useAdminSession } from '../hooks/useAdminSession';
import { clearSessionHeaders, setSessionHeaders } from '../services/requestDefaults';
import { AdminSessionProvider } from './AdminSessionProvider';

test('only a confirmed administrator can switch the admin session on', () => {
  const { result } = renderHook(useAdminSession, { wrapper: AdminSessionProvider });
  act(() => result.current.setAdminSession(true));
  expect(result.current.authState.adminSession).toBe(false);

  act(() => result.current.setAdminId(3));
  // Has to be asked again, because the refused request above isn't remembered when the ID arrives.
  act(() => result.current.setAdminSession(true));
  expect(result.current.authState).toEqual({ adminSession: true, adminId: 3 });

  // Switching off keeps the ID, so the session can be switched on again without another
  // confirmation.
  act(() => result.current.setAdminSession(false));
  expect(result.current.authState).toEqual({ adminSession: false, adminId: 3 });
});

test('the admin session continues after all screens are remounted', () => {
  // The provider reads the headers only for its initial state, so they must be set before it
  // renders.
  setSessionHeaders('Bearer token', 3);
  const { result } = renderHook(useAdminSession, { wrapper: AdminSessionProvider });
  expect(result.current.authState).toEqual({ adminSession: true, adminId: 3 });
  // The headers are shared defaults, so they would outlast this test.
  clearSessionHeaders();
});
