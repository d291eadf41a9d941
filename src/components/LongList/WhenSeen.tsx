import type { ReactNode } from 'react';

type WhenSeenProps = { isNeeded?: boolean; children: ReactNode };

/** Renders the list at once. On a phone, a screen in the background has a size, so the list can scroll to its initial row there. */
export const WhenSeen = ({ children }: WhenSeenProps) => children;
