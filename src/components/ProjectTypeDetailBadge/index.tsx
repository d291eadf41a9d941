import type { ProjectType } from '../../services/projects';
import { IconPill } from '../IconPill';
import { ProjectTypesImage } from '../ProjectTypesImage';

type ProjectTypeDetailBadgeProps = { projectType?: Pick<ProjectType, 'key' | 'translated_key'> | null; size?: number; testId?: string };

export const ProjectTypeDetailBadge = ({ projectType, size, testId }: ProjectTypeDetailBadgeProps) =>
  projectType?.key && (
    <IconPill
      circle={28}
      icon={<ProjectTypesImage type={projectType.key} size={size} />}
      text={projectType.translated_key}
      textStyle="body1"
      testId={testId}
      style={{ alignSelf: 'center' }}
    />
  );
