export { longConversation, manyConversations } from './areas/chat/conversations';
export { acceptedProjects } from './areas/projects/project';
export { Sandbox } from './sandbox';
export type { World } from './world';
