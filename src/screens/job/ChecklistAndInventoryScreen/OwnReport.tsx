/*
 * Combines the checklist and the inventory of a job into one screen and guards its back arrow
 * while quantities are unsaved. The project comes from `useScreenProject`, and it is passed with
 * `isInStore` to the hooks that provide the checklist and the inventory. The inventory's state is
 * held here and not in its tab, so the header and the dialog can use it whichever tab is open.
 * Both dialogs share one state value, so at most one of them is shown.
 */
import { BCTab } from '@brcv/brindlecove-shared-react';
import { AboveKeyboard } from '@brcv/brindlecove-shared-react/AboveKeyboard';
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { ChecklistDetailsTestIDs, ChecklistView } from '../../../components/ChecklistView';
import { HeaderLink } from '../../../components/HeaderLink';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { useScreenProject } from '../../../components/ScreenRecord/useScreenProject';
import { useBottomInset } from '../../../hooks/useBottomInset';
import { useChecklist } from '../../../hooks/useChecklist';
import { useT } from '../../../hooks/useT';
import { headerWithoutBorderStyle } from '../../../navigation/constants';
import { navigate } from '../../../utils/navigation';
import { AskToAddItemsModal } from './AskToAddItemsModal';
import { InventoryReport } from './InventoryReport';
import { InventoryReportDetails } from './InventoryReportDetails';
import { UnsavedWorkModal } from './UnsavedWorkModal';
import { useInventoryReport } from './useInventoryReport';

export type OwnReportParams = {
  isInventoryTab?: boolean;
  /** Whether items can't be ticked, commented on or added. Photos can still be added to items that have some. */
  isStatic?: boolean;
  propertyAlias?: string | null;
  /** Whether the cleaner has tried to complete the job without the required inventory. */
  isCompletingProject?: boolean;
  highlightUncheckedItems?: boolean;
};

/**
 * These are the positions in the `items` of `BCTab` and also the indexes into `topRows`, so the
 * order must stay the same in all of them.
 */
const CHECKLIST = 0;
const INVENTORY = 1;

/** The checklist of the cleaner's own job. If there is an inventory, each has a tab. */
export function OwnReport({ isInventoryTab = false, isStatic = false, isCompletingProject = false }: OwnReportParams) {
  const t = useT();
  const navigation = useNavigation();
  const { project, isInStore, isGone, cover } = useScreenProject();
  const { projectId, propertyAlias, completed, startedAt } = project;
  const { checklist, hasFailed, reload } = useChecklist(projectId, isInStore);
  const inventory = useInventoryReport(project, isInStore);

  // The parameter decides only the first tab; after that, `BCTab` reports each change.
  const [tab, setTab] = useState(isInventoryTab ? INVENTORY : CHECKLIST);
  const [dialog, setDialog] = useState<'ask to add items' | 'unsaved work'>();
  // React calls `keepPlaces` itself for the initial state and keeps the function it returns. The
  // remembered rows therefore outlast later renders, and changing them doesn't cause one.
  const [placeOf] = useState(keepPlaces);

  const hasTabs = inventory.items.length > 0;
  // After the job's end, nothing can be saved.
  const hasUnsavedWork = inventory.hasUnsavedWork && !completed && !isGone;
  const canAddItems = project.allowCleanerAddChecklistItems;
  // A save or the job may end while the question is open.
  if (dialog === 'unsaved work' && !hasUnsavedWork) setDialog(undefined);

  // The header's buttons capture values of the render in which they were created, so the values
  // they use are listed as dependencies. With an outdated `hasUnsavedWork`, the arrow would leave
  // without asking. A layout effect sets the options before the screen is painted.
  useLayoutEffect(() => {
    const addItem = () => (canAddItems ? navigate('ChecklistAddItemScreen', { propertyAlias }) : setDialog('ask to add items'));
    const returnToProjectDetails = () => (hasUnsavedWork ? setDialog('unsaved work') : navigation.goBack());
    navigation.setOptions({
      title: `#${projectId}`,
      headerStyle: hasTabs ? headerWithoutBorderStyle : undefined,
      headerLeft: () => <BackArrowButton testId={ChecklistDetailsTestIDs.BACK_ARROW_BUTTON} onPress={returnToProjectDetails} />,
      headerRight: () =>
        !isStatic &&
        tab === CHECKLIST && (
          <HeaderLink text={t('editProjectScreen.checklist.addItem')} testId={ChecklistDetailsTestIDs.ADD_ITEM_BUTTON} onPress={addItem} />
        ),
    });
  }, [navigation, t, projectId, propertyAlias, canAddItems, hasUnsavedWork, hasTabs, isStatic, tab]);

  // A failed load is checked first, so that it offers a retry. Without a project id there is no
  // checklist to show, and the loader takes its place.
  const renderChecklistTab = () =>
    hasFailed ? (
      <LoadFailed reload={reload} />
    ) : projectId ? (
      <ChecklistView
        {...placeOf(CHECKLIST)}
        // A loaded checklist stays usable while it reloads.
        checklist={{ ...checklist, loading: checklist.loading && checklist.projectId !== projectId }}
        project={{ ...project, projectId }}
        propertyAlias={propertyAlias}
        isStatic={isStatic}
        isScreenKept={hasUnsavedWork}
      />
    ) : (
      <Loader />
    );
  // Quantities can be entered only while the job is running, from `startedAt` until `completed`.
  // Outside that time the same items are shown as text.
  const renderInventoryTab = () =>
    completed || !startedAt ? (
      <InventoryReportDetails items={inventory.items} projectId={projectId} />
    ) : (
      <InventoryReport
        {...placeOf(INVENTORY)}
        report={inventory}
        isCompletingProject={isCompletingProject}
        isInventoryMandatory={project.completedInventoryRequired}
        projectId={projectId}
      />
    );

  return (
    <AboveKeyboard emptyFoot={useBottomInset()}>
      {hasTabs ? (
        <BCTab
          hideHeaderBorder
          indexToStart={tab}
          onChangeIndex={setTab}
          tabHeaderProps={{ bg: 'white' }}
          tabContentProps={{ flex: 1 }}
          items={[
            { name: t('inventory.checklist'), testId: 'checklist-tab', render: renderChecklistTab },
            { name: t('inventory.inventory'), testId: 'inventory-tab', render: renderInventoryTab },
          ]}
        />
      ) : (
        renderChecklistTab()
      )}
      <AskToAddItemsModal project={project} show={dialog === 'ask to add items'} close={() => setDialog(undefined)} />
      <UnsavedWorkModal report={inventory} show={dialog === 'unsaved work'} close={() => setDialog(undefined)} />
      {cover}
    </AboveKeyboard>
  );
}

/** Remembers the top row of both lists, so that switching tabs keeps the scroll position. */
function keepPlaces() {
  // Changed in place, because a row is needed only when its list is mounted again. If the
  // checklist was left at row 12 and the inventory at its top, this is [12, 0]: the checklist then
  // starts at 12, and the inventory gets undefined.
  const topRows = [0, 0];
  return (list: number) => ({
    // At index 0, the list has to start with its header.
    initialIndex: topRows[list] || undefined,
    onTopIndex: (index: number) => {
      topRows[list] = index;
    },
  });
}
