import { EmptyScreen } from '../../../components/EmptyScreen';
import type { NavigateToProject } from '../../../components/ProjectCard';
import { useT } from '../../../hooks/useT';
import { projects } from '../../../images/projects';
import { getAssignments } from '../../../services/projectCalendar';
import { ProjectList } from './ProjectList';
import { useProjectPages } from './ProjectList/useProjectPages';

export function FilteredAssignmentList({ navigateToProjectDetails }: { navigateToProjectDetails: NavigateToProject }) {
  const t = useT();
  const { pages, showAll, tryAgain, loadMore } = useProjectPages('assignmentIds', async (...page) => {
    const { assignments, ...counts } = await getAssignments(...page);
    return { events: assignments, ...counts };
  });

  return (
    <ProjectList
      pages={pages}
      showAll={showAll}
      tryAgain={tryAgain}
      loadMore={loadMore}
      navigateToProjectDetails={navigateToProjectDetails}
      whenEmpty={
        <EmptyScreen
          imageUri={projects}
          title={t('projectsScreen.AssignmentsEmptyState.title')}
          subTitle={t('projectsScreen.AssignmentsEmptyState.subTitle')}
        />
      }
    />
  );
}
