import { BCLink, type BCLinkProps } from '@brcv/brindlecove-shared-react';
import { HEADER_TEXT_SCALE } from '../../navigation/renderTitle';
import { setTestId } from '../../utils/testIds';
import { capitalize } from '../../utils/wording';

type HeaderLinkProps = Pick<BCLinkProps, 'color' | 'disabled'> & { text: string; testId?: string; onPress: () => void };

/** Text button in a screen's header, such as "Cancel" or "Save". */
export const HeaderLink = ({ text, testId, color, disabled, onPress }: HeaderLinkProps) => (
  <BCLink
    {...setTestId(testId)}
    px="2"
    // Beside a long title, a word gets smaller instead of breaking.
    adjustsFontSizeToFit
    numberOfLines={text.includes(' ') ? 2 : 1}
    maxFontSizeMultiplier={HEADER_TEXT_SCALE}
    color={color}
    disabled={disabled}
    onPress={onPress}
  >
    {capitalize(text)}
  </BCLink>
);
