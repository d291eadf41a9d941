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

/** Returns whether one of Zelmo's administrators uses the app as a cleaner, and the administrator's id. */
export const useAdminSession = () => useContext(AdminSessionContext);
