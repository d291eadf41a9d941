import { type ReactNode, useState } from 'react';
import { type AdminSession, AdminSessionContext } from '../hooks/useAdminSession';

/** Keeps the admin session until the app ends, also over log-outs. */
export function AdminSessionProvider({ children }: { children: ReactNode }) {
  const [authState, setAuthState] = useState<AdminSession>({ adminSession: false, adminId: null });

  /** Only an administrator whom the platform has confirmed can switch it on. */
  const setAdminSession = (wanted: boolean) => setAuthState(({ adminId }) => ({ adminId, adminSession: wanted && adminId !== null }));
  const setAdminId = (adminId: number | null) => setAuthState((current) => ({ ...current, adminId }));

  return <AdminSessionContext.Provider value={{ authState, setAdminSession, setAdminId }}>{children}</AdminSessionContext.Provider>;
}
