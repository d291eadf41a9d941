/*
 * Shows the status of the cleaning that belongs to an inspection and who is assigned to it. The
 * row itself opens the details of the cleaning. Below it is either the name of the assignee, which
 * opens a chat, or a text saying that nobody is assigned.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Picture } from '../../../../components/Picture';
import { useT } from '../../../../hooks/useT';
import { cleaning } from '../../../../images/cleaning';
import type { CalendarEvent, ProjectAnswer, ProjectStatus } from '../../../../services/projects';
import { navigate } from '../../../../utils/navigation';
import { projectDetailsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { ActionElement, LabelAndValue } from './frame';

/**
 * The contractor fields may be missing, but the cleaning itself is required, since the status and
 * the link to the details depend on it.
 */
export type ElementAssociatedCleaningProps = Partial<
  Pick<NonNullable<ProjectAnswer['associatedProject']>, 'contractorName' | 'contractorUserId'>
> & { cleaningProject: CalendarEvent };

/** The cleaning that is being inspected, and its assignee. */
export function ElementAssociatedCleaning({ contractorName, contractorUserId, cleaningProject }: ElementAssociatedCleaningProps) {
  const t = useT();
  // Both ids must be present. A cleaning with an assignment but no contractor id counts as
  // unassigned, so the chat link is never rendered without a user to open it for.
  const isAssigned = Boolean(cleaningProject.assignmentId && contractorUserId);

  const navigateToDetails = () => navigate('AssociatedCleaningDetailsScreen', { cleaningProject });
  const navigateToChat = () => navigate('ConversationScreen', { userId: contractorUserId });

  return (
    <ActionElement
      {...setTestId(ids.ASSOCIATED_CLEANING_BUTTON)}
      isFirstElement
      startIcon={<Picture source={cleaning} style={styles.picture} />}
      text={
        <LabelAndValue
          testId={ids.ASSOCIATED_CLEANING_STATUS}
          label={t('withColon', { label: t('inspectionProjectDetails.associatedCleaning') })}
          textStyle="caption2"
        >
          {t(statusTexts[cleaningProject.status] ?? 'projectTags.notStarted')}
        </LabelAndValue>
      }
      style={styles.row}
      onPress={navigateToDetails}
    >
      {isAssigned ? (
        <TouchableOpacity
          {...setTestId(ids.ASSOCIATED_CLEANING_CHAT_BUTTON)}
          accessibilityRole="link"
          style={[styles.below, styles.chat]}
          onPress={navigateToChat}
        >
          <BCText textStyle="caption2" color={themeColors.main} style={styles.name}>
            {contractorName}
          </BCText>
          <Icon name="messages" size={18} color={themeColors.main} />
        </TouchableOpacity>
      ) : (
        <View style={styles.below}>
          <BCText textStyle="caption2">{t('inspectionProjectDetails.unassigned')}</BCText>
        </View>
      )}
    </ActionElement>
  );
}

/**
 * Only these two statuses have a text of their own. For any other the lookup gives undefined, and
 * the component falls back to "not started".
 */
const statusTexts: Partial<Record<ProjectStatus, string>> = {
  completed: 'projectCard.completed',
  in_progress: 'projectTags.inProgress',
};

/**
 * `row` gives up its bottom padding because `below` brings its own 13, which makes that strip part
 * of the chat link's touch area. `flexShrink` lets a long name give way, so the icon keeps its
 * place.
 */
const styles = StyleSheet.create({
  picture: { width: 20, height: 20 },
  row: { paddingBottom: 0 },
  below: { paddingTop: 5, paddingBottom: 13, paddingLeft: 26 },
  chat: { minHeight: 44, flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: { flexShrink: 1 },
});
