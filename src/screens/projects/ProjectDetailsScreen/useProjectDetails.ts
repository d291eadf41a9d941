/*
 * Turns the project, inventory and problems in the store into one object with a group of props for
 * each component of the details. Values needed by several groups are derived once at the top, so
 * the groups agree with each other. Nothing is loaded here: the data arrives in the store by other
 * ways, and a change there renders the caller again. The only state of its own is whether the
 * dialog with the total earnings is open.
 */
import { useState } from 'react';
import { useAppSelector } from '../../../reducers/store';
import { navigate } from '../../../utils/navigation';
import { PROJECT_TYPES } from '../../../utils/projectTypes';
import { hasKeyNestPickup } from './hasKeyNestPickup';

/** Returns the props of all components in the project details. */
export function useProjectDetails() {
  // Selects the whole project, so a change to any of its fields renders the caller again and gives
  // the components new props objects.
  const project = useAppSelector((state) => state.project);
  const inventoryItems = useAppSelector((state) => state.inventory.items);
  const loadingInventory = useAppSelector((state) => state.inventory.loadingInventory);
  const problems = useAppSelector((state) => state.problems);
  // Shared by two groups below: the row with the total opens the dialog, and the dialog closes
  // itself.
  const [isTotalEarnedModalVisible, setIsTotalEarnedModalVisible] = useState(false);

  const { projectId, propertyId, propertyAlias, projectType, startedAt, associatedProject, earnings } = project;
  const isAssignment = Boolean(project.isAssignment);
  const completed = Boolean(project.completed);
  const isInspection = projectType?.key === PROJECT_TYPES.inspection;
  // False for anything but an inspection, and undefined for an inspection without a cleaning. The
  // group for the associated cleaning then has that value instead of props, so check it before
  // spreading. It also decides whether the problem's description is the first element.
  const cleaningProject = isInspection && associatedProject?.cleaningProject;
  // Both values are used in the row and in the dialog. The optional chaining leaves them undefined
  // while the project has no earnings.
  const totalAmountEarning = earnings?.total?.amount;
  const projectTimeSpentEarning = earnings?.project?.time_spent;

  // The checklist and inventory can be edited just in an assignment that has started and isn't
  // completed. An offer, a job before its start and a finished job all open as static. The two
  // groups below share this function and choose the tab through its argument.
  const navigateToChecklistAndInventoryScreen = (isInventoryTab: boolean) =>
    navigate('ChecklistAndInventoryScreen', {
      isInventoryTab,
      propertyAlias,
      isStatic: !isAssignment || completed || !startedAt,
    });

  // Some groups hold a rule of their own. The count of problems is undefined if loading failed and
  // no total is known, so a failure isn't shown as zero; with an error and an earlier total of 3
  // it stays 3. `showAmountRawEarning` is true if the bonus or the tip is above zero: a missing
  // bonus counts as 0, so a tip of 5 is enough. The access code is shown for an assignment until
  // it is completed.
  return {
    showBoxGreenBG: isAssignment && Boolean(startedAt),
    projectTypeDisplayProps: { projectType, propertyColor: project.propertyColor },
    ProjectTagsProps: { tags: project.tags },
    rotamintAssigneesCardProps: { limit: 4, hasAssigness: project.rotamint_project_assignees?.length > 0 },
    ElementAssociatedCleaningProps: cleaningProject && { ...associatedProject, cleaningProject },
    ElementProblemDescriptionProps: { problem: project.createdFromProblem, isFirstElement: !cleaningProject },
    ElementAddressProps: {
      propertyAddress: project.propertyAddress,
      longitude: project.longitude,
      latitude: project.latitude,
      // The problem's row already has a line below it.
      isFirstElement: !isInspection || Boolean(project.createdFromProblem),
    },
    ElementBookingsProps: { isAssignment, nextBooking: project.nextBooking, previousBooking: project.previousBooking, projectType },
    ElementChecklistProps: {
      navigateToChecklistAndInventoryScreen,
      completed,
      checklistTitle: project.checklistTitle,
      checklistItemsChecked: project.checklistItemsChecked,
      checklistItemsTotal: project.checklistItemsTotal,
      completedChecklistRequired: project.completedChecklistRequired,
    },
    ElementInventoryProps: {
      navigateToChecklistAndInventoryScreen,
      loadingInventory,
      inventoryItems,
      projectType,
      completedInventoryRequired: project.completedInventoryRequired,
    },
    ElementReportAProblemProps: {
      loadingProblems: problems.loadingProblems,
      totalProblemsCount: problems.error && !problems.total ? undefined : problems.total,
      isAssignment,
      propertyId,
      projectId,
      isCleanerEnabledOnProperty: project.isCleanerEnabledOnProperty,
    },
    ElementPaymentRequestProps: { paymentRequests: project.paymentRequests },
    ElementNotesToCustomerProps: { notes: project.notes },
    ElementCleaningImagesProps: {
      projectType,
      startedAt,
      isAssignment,
      previewImages: project.previewImages,
      imageCounter: project.imageCounter,
    },
    ElementTotalTimeSpentProps: { timeSpent: projectTimeSpentEarning },
    ElementTotalEarnedProps: {
      totalAmountEarning,
      showAmountRawEarning: [earnings?.performance_bonus, earnings?.tipping].some((part) => (part?.amount_raw ?? 0) > 0),
      onOpenModal: () => setIsTotalEarnedModalVisible(true),
    },
    ElementTotalEarnedModalProps: {
      totalAmountEarning,
      projectTypeTranslatedKey: projectType?.translated_key,
      projectTimeSpentEarning,
      projectAmountEarning: earnings?.project?.amount,
      performanceBonusAmountEarning: earnings?.performance_bonus?.amount,
      tippingAmountEarning: earnings?.tipping?.amount,
      isVisible: isTotalEarnedModalVisible,
      onClose: () => setIsTotalEarnedModalVisible(false),
      priceLocalized: project.priceLocalized,
    },
    ElementPriceProps: { projectType, priceLocalized: project.priceLocalized },
    ElementBedroomsProps: { bedrooms: project.bedrooms, bathrooms: project.bathrooms, beds: project.beds },
    ElementProjectDetailScreenProps: {
      showCode: isAssignment && !completed,
      accessCode: project.accessCode,
      // Evaluated when the component calls it, but with the project of this render.
      shouldShowKeyNestIntegrationRow: () => hasKeyNestPickup(project),
    },
    ElementWifiProps: {
      projectId,
      wifiName: project.wifiName,
      wifiPassword: project.wifiPassword,
      propertyAlias,
      isAssignment,
      projectCompleted: completed,
    },
    ElementProjectNotesProps: { projectNotes: project.projectNotes, propertyDescription: project.propertyDescription, projectId },
    ElementCleanerDescriptionProps: { cleanerDescription: project.cleanerDescription },
  };
}
