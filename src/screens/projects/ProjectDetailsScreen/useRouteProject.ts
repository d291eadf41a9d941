import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { isAnswered } from '../../../actions/projects';
import { useDeviceEvent } from '../../../hooks/useDeviceEvent';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useT } from '../../../hooks/useT';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { currentScreen, navigate } from '../../../utils/navigation';
import { isGone } from '../../../utils/requestError';
import { showSnackbar, takeFailureAway } from '../../../utils/snackbar';
import { hasKeyNestPickup } from './hasKeyNestPickup';
import { findAcceptedJob, isRouteProject, isSet, loadRouteProject, type ProjectDetailsParams } from './routeProject';

/** Screens after which the details don't reload, because they change nothing there or update the open project themselves. */
const screensWithoutReload = [
  'ProjectProblemsScreen',
  'ChecklistScreen',
  'ProjectCleaningImagesScreen',
  'ProjectProblemCreationScreen',
  'KeyNestPickupDetailsScreen',
];

type Screen = { isFocused: () => boolean; goBack: () => void };

export function leaveDetails({ isFocused, goBack }: Screen) {
  // The second tap of a double tap must not close the screen below as well.
  if (isFocused()) goBack();
}

/** Keeps the route's project open while the screen is focused, and closes the screen if the project is gone. */
export function useRouteProject(params: ProjectDetailsParams) {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const project = useAppSelector((state) => state.project);
  const isOpen = isRouteProject(params, project);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed' | 'gone'>('loading');

  const load = async () => {
    setStatus('loading');
    try {
      setStatus((await dispatch(loadRouteProject(params))) ? 'loaded' : 'failed');
    } catch (error) {
      logError(error);
      if (!isGone(error)) return setStatus('failed');
      // Hide the error message, because the cleaner gets an explanation when the screen closes.
      takeFailureAway();
      const itemId = await findAcceptedJob(params);
      if (!itemId) return setStatus('gone');
      deviceEvents.emit('RefreshHomeInfo');
      navigation.setParams({ itemId, isAssignment: true });
    }
  };
  useOnFocus(() => {
    // The screen is focused before the app updates `currentScreen`, which is still the previous screen here.
    const screenBefore = currentScreen ?? '';
    if (status !== 'loaded' || !isOpen || !screensWithoutReload.includes(screenBefore)) load();
  }, params);

  const refetch = () => {
    if (isOpen && isFocused) load();
    // The job's other screens would show the loader, too, so reload only when this screen is focused again.
    else if (isOpen) setStatus('loading');
  };
  useDeviceEvent('RefetchProject', refetch);
  useDeviceEvent('ProjectGone', refetch);

  const isDeleted = Boolean(project.deletedAt) && !project.completed;
  const isUpToDate = isFocused && isOpen && status === 'loaded';
  const mustLeave = (isFocused && status === 'gone') || (isUpToDate && (isDeleted || isSet(params.isGhostProject)));
  const leave = useEffectEvent(() => {
    const isUnexpected = isSet(params.isAssignment) || !isAnswered(params);
    if (isUnexpected) showSnackbar({ type: 'info', message: t('projectDetailsScreen.noLongerAvailable') });
    deviceEvents.emit('ReloadList');
    leaveDetails(navigation);
  });
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);

  const mustShowKey = isUpToDate && !mustLeave && isSet(params.shouldOpenKeyNestScreen) && hasKeyNestPickup(project);
  useEffect(() => {
    if (!mustShowKey) return;
    navigate('KeyNestPickupDetailsScreen');
    // Don't open it again on later visits.
    navigation.setParams({ shouldOpenKeyNestScreen: undefined });
  }, [mustShowKey, navigation]);

  const isShown = isOpen && !isDeleted;
  const isLoading = params.loading || project.loading || status === 'loading' || status === 'gone' || (status === 'loaded' && !isShown);
  return { isOpen, isShown, isLoading, reload: load };
}
