import { placeholder, routes } from './route';

export const projectsRoutes = routes(
  { name: 'CalendarScreen', screen: () => require('../../screens/projects/ProjectsScreen').Projects },
  { name: 'ProjectDetailsScreen', screen: () => require('../../screens/projects/ProjectDetailsScreen').ProjectDetails },
  {
    name: 'AssociatedCleaningDetailsScreen',
    screen: () => require('../../screens/projects/AssociatedCleaningDetailsScreen').AssociatedCleaningDetails,
  },
  { name: 'EditProjectScreen', screen: placeholder },
  { name: 'PaymentRequestScreen', screen: placeholder },
  { name: 'PaymentRequestDetailsScreen', screen: placeholder },
  { name: 'EditProjectInfoScreen', screen: placeholder },
  { name: 'ChecklistScreen', screen: placeholder },
  { name: 'ChecklistItemCommentScreen', screen: placeholder },
  { name: 'ProjectIssuesScreen', screen: () => require('../../screens/projects/ProjectIssuesScreen').ProjectIssues },
  { name: 'ProjectCleaningImagesScreen', screen: placeholder },
  { name: 'MarkAsCompletedScreen', screen: placeholder },
  { name: 'AssignmentEditReasonScreen', screen: () => require('../../screens/projects/AssignmentEditReasonScreen').AssignmentEditReason },
  { name: 'ProjectProblemsScreen', screen: () => require('../../screens/projects/ProjectProblemsScreen').ProjectProblems },
  { name: 'KeyNestPickupDetailsScreen', screen: placeholder },
  {
    name: 'ProjectProblemDetailsScreen',
    screen: () => require('../../screens/projects/ProjectProblemDetailsScreen').ProjectProblemDetails,
  },
  {
    name: 'ProjectProblemCreationScreen',
    screen: () => require('../../screens/projects/ProjectProblemCreationScreen').ProjectProblemCreation,
  },
  { name: 'AssignFromRotamintScreen', screen: () => require('../../screens/projects/AssignFromRotamintScreen').AssignFromRotamint },
  { name: 'ChecklistAndInventoryScreen', screen: placeholder },
  { name: 'ChecklistAndInventoryPhotosScreen', screen: placeholder },
  {
    name: 'FirstMarketplaceProjectAcceptedScreen',
    screen: () => require('../../screens/marketplace/FirstMarketplaceProjectAcceptedScreen').FirstMarketplaceProjectAccepted,
  },
);

/** While one of these shows, the main tab bar hides. */
export const screensToNotRenderMainTabBar: string[] = [
  'AssignFromRotamintScreen',
  'EditProjectInfoScreen',
  'ChecklistAndInventoryScreen',
  'ChecklistAndInventoryPhotosScreen',
  'ProjectCleaningImagesScreen',
  'PaymentRequestScreen',
  'PaymentRequestDetailsScreen',
];
