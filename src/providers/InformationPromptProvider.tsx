import type { ReactNode } from 'react';

/** Every prompt stays hidden: the context's own default says so. */
export const InformationPromptProvider = ({ children }: { children: ReactNode }) => children;
