/*
 * Shows the project named by the route, or a loader or an error with a retry in its place.
 * `useRouteProject` decides what is open, and its `isOpen` tells the other two hooks when the
 * project in the store may be used.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { LoadingVeil } from '../../../components/LoadingVeil';
import { ProjectContent } from './ProjectContent';
import { isSet, type ProjectDetailsParams } from './routeProject';
import { useDetailsHeader } from './useDetailsHeader';
import { useProjectExtras } from './useProjectExtras';
import { useRouteProject } from './useRouteProject';

const nothing: ProjectDetailsParams = {};

/** Details of an offer or assignment. The key remounts the screen for another project. */
export const ProjectDetails = ({ route: { params = nothing } }: StaticScreenProps<ProjectDetailsParams | undefined>) => (
  <RouteProject key={`${params.projectId}/${params.itemId}`} params={params} />
);

function RouteProject({ params }: { params: ProjectDetailsParams }) {
  const isGhostProject = isSet(params.isGhostProject);
  const { isOpen, isShown, isLoading, reload } = useRouteProject(params);
  useProjectExtras(isOpen, isGhostProject);
  useDetailsHeader(isOpen);

  // The loader replaces the screen just while there is no project to show. During a later reload
  // the content stays mounted under the veil and keeps its state.
  if (!isShown) return isLoading ? <Loader /> : <LoadFailed reload={reload} />;
  return (
    <>
      <ProjectContent isGhostProject={isGhostProject} />
      <LoadingVeil isShown={isLoading} />
    </>
  );
}
