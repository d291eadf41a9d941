import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { ProjectTypeDetailBadge } from '../../../components/ProjectTypeDetailBadge';
import { useT } from '../../../hooks/useT';
import type { CalendarEvent } from '../../../services/projects';
import { PROJECT_TYPES } from '../../../utils/projectTypes';
import { CleaningDetails } from './CleaningDetails';
import { associatedCleaningDetailsTestIds as ids } from './testIds';
import { useAssociatedCleaning } from './useAssociatedCleaning';

export type AssociatedCleaningParams = { cleaningProject: CalendarEvent };

/** Read-only details of the cleaning that the cleaner inspects. It may be assigned to somebody else. */
export function AssociatedCleaningDetails({ route: { params } }: StaticScreenProps<AssociatedCleaningParams>) {
  const navigation = useNavigation();
  const { isLoading, load, project, ...reports } = useAssociatedCleaning(params.cleaningProject);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <Title />,
      headerLeft: () => (
        <BackArrowButton customIconName="chevron-left" customIconSize={16} testId={ids.GO_BACK_BUTTON} onPress={navigation.goBack} />
      ),
    });
  }, [navigation]);

  if (isLoading) return <Loader />;
  return project ? <CleaningDetails project={project} {...reports} /> : <LoadFailed reload={load} />;
}

function Title() {
  const t = useT();
  return (
    <ProjectTypeDetailBadge
      projectType={{ key: PROJECT_TYPES.cleaning, translated_key: t('inspectionProjectDetails.associatedCleaning') }}
      size={15}
    />
  );
}
