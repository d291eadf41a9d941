import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { BoxInfo } from '../../../../components/BoxInfo';
import { ParsedText } from '../../../../components/ParsedText';
import type { Revision } from '../../../../services/application';
import { themeColors } from '../../../../utils/themeColors';

export function RevisionInfoBox({ revision }: { revision: Revision | undefined }) {
  if (!revision) return null;
  return (
    <BoxInfo
      bgColor={themeColors.orangeCard}
      icon={<Icon name="triangle-exclamation" size={16} color={themeColors.white} />}
      renderText={() => <ParsedText color="white">{revision.revision}</ParsedText>}
    />
  );
}
