import { createContext, useContext } from 'react';

export type AdminSession = { adminSession: boolean; adminId: number | null };

export type AdminSessionContextValue = {
  authState: AdminSession;
  setAdminSession: (adminSession: boolean) => void;
  setAdminId: (adminId: number | null) => void;
};

export const AdminSessionContext = createContext<AdminSessionContextValue>({
  authState: { adminSession: false, adminId: null },
  setAdminSession: () => {},
  setAdminId: () => {},
});

/** The maker's administrators can sign in as a cleaner: whether that is on, and for whom. */
export const useAdminSession = () => useContext(AdminSessionContext);
