import { BCActionInput, BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CleaningImage } from '../../../components/CleaningImage';
import { MandatoryPill } from '../../../components/MandatoryPill';
import { useT } from '../../../hooks/useT';
import { checklistProgress } from '../../../reducers/checklist';
import type { ProjectState } from '../../../reducers/project';
import { useAppSelector } from '../../../reducers/store';
import type { InventoryItem, Media } from '../../../services/job';
import { isReported } from '../../../utils/inventory';
import { navigate } from '../../../utils/navigation';
import { projectDetailsScreenTestIds as ids } from '../../../utils/projectTestIds';
import { PROJECT_TYPES } from '../../../utils/projectTypes';
import { setTestId } from '../../../utils/testIds';
import { ReimbursementRow } from './ReimbursementRow';
import { useJobMedia } from './useJobMedia';

type ProjectCardProps = { project: ProjectState; propertyAlias?: string | null; showMedia: (media: Media) => void };

export function ProjectCard({ project, propertyAlias, showMedia }: ProjectCardProps) {
  const t = useT();
  const items = useAppSelector((state) => state.inventory.items);
  const isStripeAccountEnabled = useAppSelector((state) => state.contractor.isStripeAccountEnabled);
  const { checked, total } = checklistProgress(
    useAppSelector((state) => state.checklist),
    project,
  );
  const { count, medias } = useJobMedia(project);
  const { projectId, propertyId, projectType, projectStatus } = project;
  const projectTypeName = projectType?.translated_key;

  const openReport = (isInventoryTab: boolean) =>
    navigate('ChecklistAndInventoryScreen', { isInventoryTab, isStatic: false, propertyAlias });

  const rows: Record<string, ReactNode> = {
    checklist: project.checklistId && (
      <>
        <Row
          testId={ids.CHECKLIST}
          text={t('editProjectScreen.checklist.title')}
          endText={t('editProjectScreen.checklistItemsDone', { count: checked, total })}
          endTextLines={2}
          onPress={() => openReport(false)}
        />
        {project.completedChecklistRequired && <Pill testId={ids.CHECKLIST_MANDATORY_PILL} onPress={() => openReport(false)} />}
      </>
    ),
    images: (
      <>
        <Row
          testId={ids.PROJECT_TYPE_IMAGES}
          text={t('editProjectScreen.projectTypeImagesVideos', { projectType: projectTypeName })}
          endText={t('editProjectScreen.cleaningImages', { count })}
          endTextLines={2}
          onPress={() => navigate('ProjectCleaningImagesScreen', { projectTypeName })}
        />
        {medias.length > 0 && (
          <View style={styles.medias}>
            {medias.map((media, index) => (
              <CleaningImage key={media.id ?? media.uri ?? media.url} image={media} index={index} toggleImageModal={showMedia} />
            ))}
          </View>
        )}
      </>
    ),
    reimbursement: isStripeAccountEnabled && ['in_progress', 'completed'].includes(projectStatus ?? '') && (
      <ReimbursementRow paymentRequests={project.paymentRequests} />
    ),
    problem: (
      <Row
        testId={ids.REPORT_PROBLEM}
        text={t('problems.reportAProblem')}
        onPress={() =>
          projectId && propertyId && navigate('ProjectProblemsScreen', { projectId, propertyId, canEdit: true, loadProblemsOnMount: true })
        }
      />
    ),
    note: (
      <Row
        testId={ids.LEAVE_A_NOTE}
        text={t('editProjectScreen.projectIssues.leaveTheHostANote')}
        endText={project.notes}
        onPress={() => navigate('ProjectIssuesScreen')}
      />
    ),
    inventory: items.length > 0 && projectType?.key === PROJECT_TYPES.cleaning && (
      <>
        <Row
          testId="edit-project-inventory"
          text={t('inventory.inventory')}
          endText={completedInventoryText(items, t)}
          endTextLines={2}
          onPress={() => openReport(true)}
        />
        {project.completedInventoryRequired && <Pill testId="edit-project-inventory-pill" onPress={() => openReport(true)} />}
      </>
    ),
    summary: project.projectSummary && (
      <View style={styles.summary}>
        <BCText>{t('editProjectScreen.projectNotes')}</BCText>
        <BCText textStyle="caption">{project.projectSummary}</BCText>
      </View>
    ),
  };

  return (
    <BCCard style={styles.card}>
      {Object.entries(rows)
        .filter(([, row]) => row)
        .map(([name, row], index) => (
          <Fragment key={name}>
            {index > 0 && <BCDivider light my="0" />}
            {row}
          </Fragment>
        ))}
    </BCCard>
  );
}

type RowProps = { testId: string; text: string; endText?: string | null; endTextLines?: number; onPress: () => void };

const Row = ({ testId, endText, ...props }: RowProps) => (
  <BCActionInput {...setTestId(testId)} endText={endText || undefined} style={styles.row} {...props} />
);

const Pill = ({ testId, onPress }: { testId: string; onPress: () => void }) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" style={styles.pill} onPress={onPress}>
    <MandatoryPill />
  </TouchableOpacity>
);

function completedInventoryText(items: readonly InventoryItem[], t: ReturnType<typeof useT>) {
  const reported = items.filter(isReported).length;
  return reported === 0 ? t('inventory.noItemsCompleted') : t('inventory.itemsCount', { count: `${reported}/${items.length}` });
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12 },
  row: { minHeight: 48, paddingVertical: 10 },
  pill: { marginTop: -12, paddingBottom: 10 },
  medias: { flexDirection: 'row', marginBottom: 8 },
  summary: { gap: 4, paddingVertical: 12 },
});
