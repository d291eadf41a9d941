import { BCAvatar } from '@brcv/brindlecove-shared-react';
import type { RotamintAssignee } from '../../../../services/rotamint';
import { rotamintS3ImagesBucket } from '../../../../utils/config';
import { fullName } from '../../../../utils/wording';

export const PhotoAvatar = ({ assignee }: { assignee?: RotamintAssignee }) =>
  assignee && (
    <BCAvatar
      size={25}
      name={fullName(assignee.first_name, assignee.last_name)}
      source={assignee.photo_url ? { uri: rotamintS3ImagesBucket + assignee.photo_url } : undefined}
    />
  );
