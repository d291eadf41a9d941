/*
 * Declares the routes of the projects stack, covering the calendar, project details, checklists,
 * payment requests and problems, and lists the few that hide the main tab bar. `tabs.ts` combines
 * both into the entry for this stack. No route here has a `getId`, so none of them is registered
 * in `screenIds` for several screens with different parameters.
 */
import { type NameOf, routes } from './route';

/**
 * A route's name need not match its module or component: `CalendarScreen` shows `Projects`, and
 * `ChecklistItemCommentScreen` shows `ChecklistItemNote`. The result of `require` is untyped, so
 * after renaming an exported component, its property here must be changed by hand; the compiler
 * does not report a mismatch, and the route would get `undefined` when opened.
 */
export const projectsRoutes = routes(
  { name: 'CalendarScreen', screen: () => require('../../screens/projects/ProjectsScreen').Projects },
  { name: 'ProjectDetailsScreen', screen: () => require('../../screens/projects/ProjectDetailsScreen').ProjectDetails },
  {
    name: 'AssociatedCleaningDetailsScreen',
    screen: () => require('../../screens/projects/AssociatedCleaningDetailsScreen').AssociatedCleaningDetails,
  },
  { name: 'EditProjectScreen', screen: () => require('../../screens/job/EditProjectScreen').EditProject },
  { name: 'PaymentRequestScreen', screen: () => require('../../screens/projects/PaymentRequestScreen').PaymentRequest },
  {
    name: 'PaymentRequestDetailsScreen',
    screen: () => require('../../screens/projects/PaymentRequestDetailsScreen').PaymentRequestDetails,
  },
  { name: 'EditProjectInfoScreen', screen: () => require('../../screens/job/EditProjectInfoScreen').EditProjectInfo },
  { name: 'ChecklistScreen', screen: () => require('../../screens/job/ChecklistScreen').Checklist },
  { name: 'ChecklistItemCommentScreen', screen: () => require('../../screens/job/ChecklistItemCommentScreen').ChecklistItemNote },
  { name: 'ChecklistAddItemScreen', screen: () => require('../../screens/job/ChecklistAddItemScreen').ChecklistAddItem },
  { name: 'ProjectIssuesScreen', screen: () => require('../../screens/projects/ProjectIssuesScreen').ProjectIssues },
  { name: 'ProjectCleaningImagesScreen', screen: () => require('../../screens/job/ProjectCleaningImagesScreen').ProjectCleaningImages },
  { name: 'MarkAsCompletedScreen', screen: () => require('../../screens/job/MarkAsCompletedScreen').MarkAsCompleted },
  { name: 'AssignmentEditReasonScreen', screen: () => require('../../screens/projects/AssignmentEditReasonScreen').AssignmentEditReason },
  { name: 'ProjectProblemsScreen', screen: () => require('../../screens/projects/ProjectProblemsScreen').ProjectProblems },
  { name: 'KeyNestPickupDetailsScreen', screen: () => require('../../screens/job/KeyNestPickupDetailsScreen').KeyNestPickupDetails },
  {
    name: 'ProjectProblemDetailsScreen',
    screen: () => require('../../screens/projects/ProjectProblemDetailsScreen').ProjectProblemDetails,
  },
  {
    name: 'ProjectProblemCreationScreen',
    screen: () => require('../../screens/projects/ProjectProblemCreationScreen').ProjectProblemCreation,
  },
  { name: 'AssignFromRotamintScreen', screen: () => require('../../screens/projects/AssignFromRotamintScreen').AssignFromRotamint },
  { name: 'ChecklistAndInventoryScreen', screen: () => require('../../screens/job/ChecklistAndInventoryScreen').ChecklistAndInventory },
  {
    name: 'ChecklistAndInventoryPhotosScreen',
    screen: () => require('../../screens/job/ChecklistAndInventoryPhotosScreen').ChecklistAndInventoryPhotos,
  },
  {
    name: 'FirstMarketplaceProjectAcceptedScreen',
    screen: () => require('../../screens/marketplace/FirstMarketplaceProjectAcceptedScreen').FirstMarketplaceProjectAccepted,
  },
);

/**
 * Unlike in the marketplace and more options stacks, most screens here keep the tab bar, so a new
 * route needs an entry only if it should hide it. The type accepts only names from the table
 * above, which catches a route renamed in one place but not in the other.
 */
export const screensToNotRenderMainTabBar: readonly NameOf<typeof projectsRoutes>[] = [
  'AssignFromRotamintScreen',
  'EditProjectInfoScreen',
  'ChecklistAndInventoryScreen',
  'ChecklistAndInventoryPhotosScreen',
  'ProjectCleaningImagesScreen',
  'PaymentRequestScreen',
  'PaymentRequestDetailsScreen',
];
