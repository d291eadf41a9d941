/*
 * Renders the children unchanged, so a browser has no experiments.
 */
import type { ExperimentsProps } from './experiments';

export const Experiments = ({ children }: ExperimentsProps) => children;
