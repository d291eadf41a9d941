import { BCButton } from '@brcv/brindlecove-shared-react';
import { EmptyScreen } from '../../../../components/EmptyScreen';
import { useT } from '../../../../hooks/useT';
import { calendar } from '../../../../images/calendar';
import { projects } from '../../../../images/projects';
import { projectsScreenTestIds } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';
import { useScreenParams } from '../useScreenParams';

/** Shown if there are no offers, or if those from a notification are gone. */
export function NoOffers({ showAll }: { showAll: () => void }) {
  const t = useT();
  const { offerIds } = useScreenParams();
  return offerIds.length > 0 ? (
    <EmptyScreen
      imageUri={calendar}
      title={t('projectsScreen.ProjectOffersNotAvailable.title')}
      subTitle={t('projectsScreen.ProjectOffersNotAvailable.subTitle')}
    >
      <BCButton fullwidth mt="3" {...setTestId(projectsScreenTestIds.SEE_ALL_BUTTON)} onPress={showAll}>
        {t('projectsScreen.ProjectOffersNotAvailable.buttonLabel')}
      </BCButton>
    </EmptyScreen>
  ) : (
    <EmptyScreen
      imageUri={projects}
      title={t('projectsScreen.ProjectOffersEmptyState.title')}
      subTitle={t('projectsScreen.ProjectOffersEmptyState.subTitle')}
    />
  );
}
