import { BCLink } from '@brcv/brindlecove-shared-react';
import { setTestId } from '../../utils/testIds';
import { capitalize } from '../../utils/wording';

type HeaderLinkProps = { text: string; testId?: string; onPress: () => void };

/** An action in a screen's header: "Cancel" on its left, "Save" on its right. */
export const HeaderLink = ({ text, testId, onPress }: HeaderLinkProps) => (
  <BCLink {...setTestId(testId)} px="2" onPress={onPress}>
    {capitalize(text)}
  </BCLink>
);
