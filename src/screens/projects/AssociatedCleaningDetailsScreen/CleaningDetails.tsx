import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProjectTags } from '../../../components/ProjectTags';
import { useT } from '../../../hooks/useT';
import type { ProjectAnswer } from '../../../services/projects';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { CleaningTimes } from './CleaningTimes';
import { InfoLine } from './InfoLine';
import { NextGuests } from './NextGuests';
import { PersonLine } from './PersonLine';
import { ReportRows, type ReportRowsProps } from './ReportRows';
import { associatedCleaningDetailsTestIds as ids } from './testIds';

export function CleaningDetails({ project, ...reports }: ReportRowsProps) {
  const t = useT();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.column}>
      <BCText textStyle="title2">{project.propertyAlias}</BCText>
      <BCText>{t('projectDetailsScreen.projectTitle', { projectId: project.projectId })}</BCText>
      <People project={project} />
      <BCDivider />
      <CleaningTimes project={project} />
      <View style={styles.tags}>
        <ProjectTags tags={project.projectTags} baseTestId={ids.PROJECT_TAG} />
      </View>
      <ReportRows project={project} {...reports} />
      {project.guests && <NextGuests guests={project.guests} />}
      {project.projectNotes ? (
        <InfoLine icon="note-sticky" size={18}>
          <BCText {...setTestId(ids.NOTES_FROM_CUSTOMER)}>
            {t('withColon', { label: t('projectCard.notesFromCustomer') })}
            {'\n'}
            {project.projectNotes}
          </BCText>
        </InfoLine>
      ) : null}
    </ScrollView>
  );
}

function People({ project }: { project: ProjectAnswer }) {
  const t = useT();
  const { isAssignment, contractorName, contractorUserId, propertyOwnerName, customerUserId } = project;
  return (
    <>
      <PersonLine
        label={t('projectDetailsScreen.customer')}
        name={propertyOwnerName}
        userId={customerUserId}
        testId={ids.CUSTOMER_CHAT_BUTTON}
      />
      <PersonLine
        label={t('teammateSectionWithColon')}
        name={isAssignment ? contractorName : t('inspectionProjectDetails.unassigned')}
        userId={isAssignment ? contractorUserId : null}
        testId={ids.CONTRACTOR_CHAT_BUTTON}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, borderTopWidth: 1, borderTopColor: themeColors.grey, backgroundColor: themeColors.white },
  column: { padding: 16 },
  tags: { marginTop: 12 },
});
