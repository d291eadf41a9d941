import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { BoxInfo } from '../../../../components/BoxInfo';
import { ParsedText } from '../../../../components/ParsedText';
import type { Revision } from '../../../../services/application';
import { themeColors } from '../../../../utils/themeColors';

/** What the reviewers have written last, whichever part of the profile it is about. */
export function RevisionInfoBox({ revisions }: { revisions: readonly Revision[] }) {
  const last = revisions.at(-1);
  if (!last) return null;
  return (
    <BoxInfo
      bgColor={themeColors.orangeCard}
      icon={<Icon name="triangle-exclamation" size={16} color={themeColors.white} />}
      renderText={() => <ParsedText color="white">{last.revision}</ParsedText>}
    />
  );
}
