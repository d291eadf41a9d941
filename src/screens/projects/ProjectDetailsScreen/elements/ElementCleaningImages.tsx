/*
 * Shows up to three thumbnails and the number of images of a started job, with a link to the image
 * screen. Images already loaded for this assignment take precedence over the previews that come
 * with the project.
 */
import { useT } from '../../../../hooks/useT';
import { loadedImages } from '../../../../reducers/cleaningImages';
import type { ProjectState } from '../../../../reducers/project';
import { useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { projectDetailsScreenTestIds as ids } from '../../../../utils/projectTestIds';
import { setTestId } from '../../../../utils/testIds';
import { ActionElement, ElementIcon } from './frame';

export type ElementCleaningImagesProps = Pick<
  ProjectState,
  'projectType' | 'isAssignment' | 'startedAt' | 'previewImages' | 'imageCounter'
>;

export function ElementCleaningImages({ projectType, isAssignment, startedAt, previewImages, imageCounter }: ElementCleaningImagesProps) {
  const t = useT();
  // Both selectors have to run before the early return below, to keep the order of hooks stable.
  const loading = useAppSelector(({ cleaningImages }) => cleaningImages.loading);
  const images = useAppSelector(({ cleaningImages, project }) => loadedImages(cleaningImages, project.assignmentId));
  if (!isAssignment || !startedAt) return null;

  const projectTypeName = projectType?.translated_key;
  // A loaded but empty list is still truthy, so it does not fall back to the previews. Of the
  // result, the first three are taken before entries without an address are dropped, so fewer than
  // three may show.
  const thumbnails = images ? images.map(({ thumbnail }) => thumbnail) : (previewImages ?? []).map(({ small }) => small);
  const count = images ? images.length : imageCounter;
  return (
    <ActionElement
      {...setTestId(ids.PROJECT_TYPE_IMAGES)}
      startIcon={<ElementIcon name="camera" size={18} />}
      text={t('editProjectScreen.projectTypeImagesVideos', { projectType: projectTypeName })}
      thumbnails={loading ? [] : thumbnails.slice(0, 3).filter((uri) => typeof uri === 'string')}
      endText={loading || !count ? undefined : String(count)}
      onPress={() => navigate('ProjectCleaningImagesScreen', { projectTypeName })}
    />
  );
}
