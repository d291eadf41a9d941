export { longConversation, manyConversations } from './areas/chat/conversations';
export { manyCustomers } from './areas/customers';
export { manyNotifications } from './areas/notifications';
export { manyPayments } from './areas/payments/past';
export { manyReviews } from './areas/profile/reviews';
export { acceptedProjects } from './areas/projects/project';
export { Sandbox } from './sandbox';
export type { World } from './world';
