import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { ChecklistDetailsTestIDs, ChecklistView, type ViewParams } from '../../../components/ChecklistView';
import { LoadFailed } from '../../../components/LoadFailed';
import { useScreenProject } from '../../../components/ScreenRecord/useScreenProject';
import { Styles } from '../../../components/Styles';
import { useChecklist } from '../../../hooks/useChecklist';
import { useT } from '../../../hooks/useT';
import { defaultScreenOptions, headerWithoutBorderStyle } from '../../../navigation/constants';
import { useAppSelector } from '../../../reducers/store';

export type ChecklistParams = ViewParams & { propertyAlias?: string | null; isStatic?: boolean };

/** Replaces `ChecklistAndInventoryScreen` after photos of an item were deleted or shared. */
export function Checklist({ route: { params = {} } }: StaticScreenProps<ChecklistParams | undefined>) {
  const t = useT();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const { project, isInStore, cover } = useScreenProject();
  const { projectId } = project;
  // Another job may have replaced the checklist in the store.
  const isMissing = useAppSelector((state) => state.checklist.projectId !== projectId);
  const { checklist, hasFailed, reload } = useChecklist(projectId, isInStore && isMissing);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: projectId ? t('projectDetailsScreen.projectTitle', { projectId }) : t('editProjectScreen.checklist.title'),
      headerStyle: headerWithoutBorderStyle,
      headerTitleStyle: { ...defaultScreenOptions.headerTitleStyle, maxWidth: Math.floor(width * 0.54) },
      headerLeft: () => <BackArrowButton testId={ChecklistDetailsTestIDs.BACK_ARROW_BUTTON} onPress={navigation.goBack} />,
    });
  }, [navigation, t, width, projectId]);

  return (
    <View style={Styles.flexGrow}>
      {hasFailed ? (
        <LoadFailed reload={reload} />
      ) : (
        projectId && <ChecklistView checklist={checklist} project={{ ...project, projectId }} {...params} />
      )}
      {cover}
    </View>
  );
}
