import type { ReactElement } from 'react';

/** A picture of the app's own, made of vector shapes, with the size that it is drawn for. */
export type Drawing = { width: number; height: number; shapes: ReactElement };
