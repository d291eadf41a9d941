/*
 * Shows the report of an inspected cleaning under a header with the project's number. Which of the
 * two views appears depends on the parameter that is set, and both fill the same container.
 */
import { View } from 'react-native';
import { useBackArrowHeader } from '../../../components/BackArrowHeader';
import { ChecklistView } from '../../../components/ChecklistView';
import { Styles } from '../../../components/Styles';
import type { ChecklistItemRecord, InventoryItem } from '../../../services/job';
import type { ProjectAnswer } from '../../../services/projects';
import { InventoryReportDetails } from './InventoryReportDetails';
import { useInspectedItems } from './useInspectedItems';

export type InspectedReportParams = {
  cleaningInspectionProject: ProjectAnswer;
  /** Either the checklist or the inventory is set. */
  cleaningInspectionChecklist?: { items: ChecklistItemRecord[] };
  cleaningInspectionInventory?: InventoryItem[];
  isStatic?: true;
};

/** Checklist or inventory of the cleaning that the cleaner inspects. Read-only, but photos can be added to items that have some. */
export function InspectedReport({ cleaningInspectionProject: project, ...report }: InspectedReportParams) {
  const { projectId } = project;

  useBackArrowHeader({ title: `#${projectId}`, hasLine: true });

  // An empty checklist is still an array and therefore truthy, so it stays on the checklist
  // branch. Only a missing one leads to the inventory.
  const { items } = report.cleaningInspectionChecklist ?? {};
  return (
    <View style={Styles.flexGrow}>
      {items ? (
        <InspectedChecklist project={project} items={items} />
      ) : (
        <InventoryReportDetails items={report.cleaningInspectionInventory} projectId={projectId} />
      )}
    </View>
  );
}

/**
 * A component of its own because hooks can't be called conditionally, and `useInspectedItems`
 * needs items that exist only if the report is a checklist.
 */
function InspectedChecklist({ project, items: known }: { project: ProjectAnswer; items: readonly ChecklistItemRecord[] }) {
  const items = useInspectedItems(project.projectId, known);
  return <ChecklistView isStatic isScreenKept checklist={{ items }} project={project} propertyAlias={project.propertyAlias} />;
}
