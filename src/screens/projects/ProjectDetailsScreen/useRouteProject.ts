import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { logError } from '../../../utils/logError';
import { currentScreen, navigate } from '../../../utils/navigation';
import { hasKeyNestPickup } from './hasKeyNestPickup';
import { isRouteProject, isSet, loadRouteProject, type ProjectDetailsParams } from './routeProject';

/** They change nothing on the details, or change the open project themselves. */
const screensWithoutReload = [
  'ProjectProblemsScreen',
  'ChecklistScreen',
  'ProjectCleaningImagesScreen',
  'ProjectProblemCreationScreen',
  'KeyNestPickupDetailsScreen',
];

export const openProjectsTab = () => navigate({ stack: 'ProjectsStack', screen: 'CalendarScreen' });

/** Keeps the route's project open while the screen is in front, and leaves it when it is gone. */
export function useRouteProject(params: ProjectDetailsParams) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const project = useAppSelector((state) => state.project);
  const isOpen = isRouteProject(params, project);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  const load = async () => {
    setStatus('loading');
    const isLoaded = await dispatch(loadRouteProject(params)).catch(logError);
    setStatus(isLoaded ? 'loaded' : 'failed');
  };
  useOnFocus(() => {
    if (!isOpen || !screensWithoutReload.includes(currentScreen ?? '')) load();
  }, params);

  const refetch = useEffectEvent(() => {
    if (isOpen) load();
  });
  useEffect(() => deviceEvents.on('RefetchProject', () => refetch()), []);

  const isDeleted = Boolean(project.deletedAt) && !project.completed;
  const isUpToDate = isFocused && isOpen && status === 'loaded';
  const mustLeave = isUpToDate && (isDeleted || isSet(params.isGhostProject));
  useEffect(() => {
    if (!mustLeave) return;
    deviceEvents.emit('ReloadList');
    openProjectsTab();
  }, [mustLeave]);

  const mustShowKey = isUpToDate && !mustLeave && isSet(params.shouldOpenKeyNestScreen) && hasKeyNestPickup(project);
  useEffect(() => {
    if (!mustShowKey) return;
    navigate('KeyNestPickupDetailsScreen');
    // Later visits don't lead there again.
    navigation.setParams({ shouldOpenKeyNestScreen: undefined });
  }, [mustShowKey, navigation]);

  const isShown = isOpen && !isDeleted;
  const isLoading = params.loading || project.loading || status === 'loading' || (status === 'loaded' && !isShown);
  return { isOpen, view: isLoading ? 'loading' : isShown ? 'project' : 'failure', reload: load } as const;
}
