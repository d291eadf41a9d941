import { BCCard, BCDivider, BCLink, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { setSelectedProblemId } from '../../../reducers/selectedProblem';
import { useAppDispatch } from '../../../reducers/store';
import type { ProblemApiModel } from '../../../services/problems';
import { navigate } from '../../../utils/navigation';
import { problemTitle, reportedAt } from '../../../utils/problems';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { ProblemThumbnails } from './ProblemThumbnails';
import { projectProblemsScreenTestIds as ids } from './testIds';

/** Problem in the list, with links to its details and to the job that solves it. */
export function ProblemCard({ problem }: { problem: ProblemApiModel }) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { id, project, tags } = problem;
  const title = problemTitle(t, { ...problem, isInventory: problem.is_inventory });
  const isSolved = problem.status === 'solved';
  const assignment = project?.assignments?.[0];

  const openProblem = () => {
    dispatch(setSelectedProblemId(id));
    navigate('ProjectProblemDetailsScreen', { title, problemId: id });
  };

  return (
    <View style={styles.row}>
      <BCCard>
        <TouchableOpacity {...setTestId(ids.PROBLEM_CARD, false)} accessibilityRole="button" style={styles.content} onPress={openProblem}>
          <View style={styles.line}>
            <BCText {...setTestId(ids.PROBLEM_TITLE, false)} textStyle="title3" style={styles.title}>
              {title}
            </BCText>
            <BCText
              {...setTestId(ids.PROBLEM_STATUS, false)}
              textStyle="caption"
              style={{ color: isSolved ? themeColors.main : themeColors.gray }}
            >
              {t(`problems.statuses.${isSolved ? 'solved' : 'unresolved'}`)}
            </BCText>
            <Icon name="chevron-right" size={14} color={themeColors.gray} />
          </View>
          <View style={styles.line}>
            <Icon name="clock" size={12} color={grey} />
            <BCText style={styles.time}>{reportedAt(problem.created_at_time, problem.created_at_date_day_only)}</BCText>
            {tags && tags.length > 0 && <ProblemThumbnails thumbnails={tags} />}
          </View>
        </TouchableOpacity>
        {project && assignment?.id ? (
          <>
            <BCDivider my="0" />
            <View style={styles.link}>
              <BCLink
                onPress={() =>
                  navigate(
                    { stack: 'ProjectsStack', screen: 'ProjectDetailsScreen' },
                    { itemId: assignment.id, projectId: project.id, isAssignment: true },
                  )
                }
              >
                {t('problemsListProjectDetails.assigned', { projectId: project.id })}
              </BCLink>
            </View>
          </>
        ) : null}
      </BCCard>
    </View>
  );
}

const grey = '#707070';

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingBottom: 12 },
  content: { gap: 4, padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 28 },
  title: { flex: 1 },
  time: { flex: 1, color: grey },
  link: { padding: 12 },
});
