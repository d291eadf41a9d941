import type { ReactElement } from 'react';

/** Vector picture with the size that it is designed for. */
export type Drawing = { width: number; height: number; shapes: ReactElement };
