import type { ReactNode } from 'react';

type WhenSeenProps = { isNeeded?: boolean; children: ReactNode };

/** On a phone a screen behind another has its size, and a list finds its place there. */
export const WhenSeen = ({ children }: WhenSeenProps) => children;
