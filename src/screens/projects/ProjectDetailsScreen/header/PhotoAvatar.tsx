import { BCAvatar } from '@brcv/brindlecove-shared-react';
import type { RotamintAssignee } from '../../../../services/rotamint';
import { rotamintS3ImagesBucket } from '../../../../utils/config';

export const PhotoAvatar = ({ assignee }: { assignee?: RotamintAssignee }) =>
  assignee && (
    <BCAvatar
      size={25}
      name={`${assignee.first_name} ${assignee.last_name}`.trim()}
      source={assignee.photo_url ? { uri: rotamintS3ImagesBucket + assignee.photo_url } : undefined}
    />
  );
