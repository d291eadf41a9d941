import { type ReactNode, useState } from 'react';
import { type AdminSession, AdminSessionContext } from '../hooks/useAdminSession';
import { http } from '../services/http';

/** Restores the admin session after Android has recreated the app. Otherwise the administrator would count as the phone's cleaner. */
function currentSession(): AdminSession {
  const adminId = Number(http.defaults.headers.common['Admin-Id']) || null;
  return { adminSession: adminId !== null, adminId };
}

/** Provides the admin session, which lasts until the app closes, even after a log-out. */
export function AdminSessionProvider({ children }: { children: ReactNode }) {
  const [authState, setAuthState] = useState(currentSession);

  /** The session can only be switched on after the server has confirmed the administrator. */
  const setAdminSession = (wanted: boolean) => setAuthState(({ adminId }) => ({ adminId, adminSession: wanted && adminId !== null }));
  const setAdminId = (adminId: number | null) => setAuthState((current) => ({ ...current, adminId }));

  return <AdminSessionContext.Provider value={{ authState, setAdminSession, setAdminId }}>{children}</AdminSessionContext.Provider>;
}
