import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { ChecklistView } from '../../../components/ChecklistView';
import { Styles } from '../../../components/Styles';
import type { ChecklistItemRecord, InventoryItem } from '../../../services/job';
import type { ProjectAnswer } from '../../../services/projects';
import { InventoryReportDetails } from './InventoryReportDetails';

export type InspectedReportParams = {
  cleaningInspectionProject: ProjectAnswer;
  /** One of the two. */
  cleaningInspectionChecklist?: { items: ChecklistItemRecord[] };
  cleaningInspectionInventory?: InventoryItem[];
};

/** What was reported of the cleaning that the cleaner inspects, to read. */
export function InspectedReport({ cleaningInspectionProject: project, ...report }: InspectedReportParams) {
  const navigation = useNavigation();
  const { projectId, propertyAlias } = project;

  useLayoutEffect(() => {
    navigation.setOptions({ title: `#${projectId}`, headerLeft: () => <BackArrowButton onPress={navigation.goBack} /> });
  }, [navigation, projectId]);

  const items = report.cleaningInspectionChecklist?.items.map((item) => ({ ...item, cleanerImages: item.cleanerImages ?? [] }));
  return (
    <View style={Styles.flexGrow}>
      {items ? (
        <ChecklistView isStatic isScreenKept checklist={{ items }} project={project} propertyAlias={propertyAlias} />
      ) : (
        <InventoryReportDetails items={report.cleaningInspectionInventory} projectId={projectId} />
      )}
    </View>
  );
}
