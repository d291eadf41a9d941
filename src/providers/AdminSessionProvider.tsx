import { type ReactNode, useState } from 'react';
import { type AdminSession, AdminSessionContext } from '../hooks/useAdminSession';
import { http } from '../services/http';

/** All screens may begin anew while an administrator is logged in. What they did then would count for the phone's own cleaner. */
function currentSession(): AdminSession {
  const adminId = Number(http.defaults.headers.common['Admin-Id']) || null;
  return { adminSession: adminId !== null, adminId };
}

/** Keeps the admin session until the app ends, also over log-outs. */
export function AdminSessionProvider({ children }: { children: ReactNode }) {
  const [authState, setAuthState] = useState(currentSession);

  /** Only an administrator whom the platform has confirmed can switch it on. */
  const setAdminSession = (wanted: boolean) => setAuthState(({ adminId }) => ({ adminId, adminSession: wanted && adminId !== null }));
  const setAdminId = (adminId: number | null) => setAuthState((current) => ({ ...current, adminId }));

  return <AdminSessionContext.Provider value={{ authState, setAdminSession, setAdminId }}>{children}</AdminSessionContext.Provider>;
}
