import { BCButton } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { NavigateToProject } from '../../../../components/ProjectCard';
import { useT } from '../../../../hooks/useT';
import { getProjectOffers } from '../../../../services/projectCalendar';
import { projectsScreenTestIds } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { OfferAnswers } from '../OfferAnswers';
import { ProjectList } from '../ProjectList';
import { useProjectPages } from '../ProjectList/useProjectPages';
import { useCloseOutdatedQuestion } from '../useCloseOutdatedQuestion';
import { NoOffers } from './NoOffers';
import { useAcceptAll } from './useAcceptAll';
import { useNotifiedProject } from './useNotifiedProject';

/** Open offers, which the cleaner can answer one by one, or accept all at once. */
export function FilteredProjectList({ navigateToProjectDetails }: { navigateToProjectDetails: NavigateToProject }) {
  const openNotifiedProject = useNotifiedProject(navigateToProjectDetails);
  const { pages, showAll, tryAgain, loadMore, empty } = useProjectPages('offerIds', async (...page) => {
    const { projectOffers, ...counts } = await getProjectOffers(...page);
    if (projectOffers.length === 0) await openNotifiedProject();
    return { events: projectOffers, ...counts };
  });
  const { ids, rows = [], total } = pages;
  const { acceptingAll, openAcceptAllProjectsModal } = useAcceptAll({ total, empty });
  useCloseOutdatedQuestion(pages.rows?.map(({ event }) => event));

  return (
    <>
      <ProjectList
        pages={pages}
        showAll={showAll}
        tryAgain={tryAgain}
        loadMore={loadMore}
        navigateToProjectDetails={navigateToProjectDetails}
        header={
          rows.length > 1 &&
          ids.length === 0 && <AcceptAllButton count={total} isAccepting={acceptingAll} onPress={openAcceptAllProjectsModal} />
        }
        whenEmpty={<NoOffers showAll={showAll} />}
      />
      <OfferAnswers onAcceptFailed={showAll} />
    </>
  );
}

function AcceptAllButton({ count, isAccepting, onPress }: { count: number; isAccepting: boolean; onPress: () => void }) {
  const t = useT();
  return (
    <View style={styles.header}>
      {isAccepting ? (
        <BCButton thin fullwidth>
          <ActivityIndicator size="small" color={themeColors.white} />
        </BCButton>
      ) : (
        <BCButton thin fullwidth {...setTestId(projectsScreenTestIds.ACCEPT_ALL_PROJECTS_BUTTON)} onPress={onPress}>
          {t('buttons.acceptProjects', { count })}
        </BCButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ header: { paddingHorizontal: 10, paddingTop: 10 } });
