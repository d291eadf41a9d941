import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { cleaning } from '../../images/cleaning';
import { getProjectTypeIconName, PROJECT_TYPES } from '../../utils/projectTypes';
import { themeColors } from '../../utils/themeColors';
import { Picture } from '../Picture';

type ProjectTypesImageProps = {
  /** Key of a project type, or the type of an entry in the payment history. */
  type: string;
  size?: number;
};

export const ProjectTypesImage = ({ type, size = 10 }: ProjectTypesImageProps) =>
  type === PROJECT_TYPES.cleaning ? (
    <Picture source={cleaning} style={{ width: 16, height: size }} />
  ) : (
    <Icon name={getProjectTypeIconName(type)} size={size} color={themeColors.text} />
  );
