export { Sandbox } from './sandbox';
export type { World } from './world';
