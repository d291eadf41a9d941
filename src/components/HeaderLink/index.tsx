import { BCLink, type BCLinkProps } from '@brcv/brindlecove-shared-react';
import { headerTextProps } from '../../navigation/renderTitle';
import { setTestId } from '../../utils/testIds';
import { capitalize } from '../../utils/wording';

type HeaderLinkProps = Pick<BCLinkProps, 'color' | 'disabled'> & { text: string; testId?: string; onPress: () => void };

/** Text button in a screen's header, such as "Cancel" or "Save". */
export const HeaderLink = ({ text, testId, color, disabled, onPress }: HeaderLinkProps) => (
  <BCLink {...setTestId(testId)} {...headerTextProps(text)} px="2" color={color} disabled={disabled} onPress={onPress}>
    {capitalize(text)}
  </BCLink>
);
