import { BCText, type BCTextProps } from '@brcv/brindlecove-shared-react';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { BoldText } from './BoldText';
import { openLink } from './openLink';
import { parse, type Run } from './parse';
import { UnderlinedText } from './UnderlinedText';

export type ParsedTextProps = Omit<BCTextProps, 'children'> & {
  children?: string | null;
  /** Ask before an address opens in the browser. */
  showAlertBeforeOpeningLink?: boolean;
  /** What the links do whose target is a name. */
  customLinkPress?: Readonly<Record<string, (() => void) | undefined>>;
  linkColor?: string;
  testId?: string;
};

/** A text with its mark-up drawn: bold spans, links and line breaks, flowing as one paragraph. */
export function ParsedText({
  children,
  showAlertBeforeOpeningLink = false,
  customLinkPress = {},
  linkColor,
  testId,
  ...props
}: ParsedTextProps) {
  const { textStyle, color, fontSize, fontWeight, style } = props;
  const look = { textStyle, color, fontSize, fontWeight, style };

  const press = (target: string) => {
    if (Object.hasOwn(customLinkPress, target)) customLinkPress[target]?.();
    else openLink(target, showAlertBeforeOpeningLink);
  };

  const draw = (run: Run, index: number) => {
    if (run.kind === 'plain') return run.text;
    const key = `${index}`;
    if (run.kind === 'bold') {
      return (
        <BoldText key={key} {...look}>
          {run.text}
        </BoldText>
      );
    }
    return (
      <UnderlinedText key={key} {...look} role="link" color={linkColor ?? color ?? themeColors.main} onPress={() => press(run.target)}>
        {run.text}
      </UnderlinedText>
    );
  };

  return (
    <BCText {...props} {...setTestId(testId)}>
      {parse(children ?? '').map(draw)}
    </BCText>
  );
}

export { BoldText, RegularToBold } from './BoldText';
export { withoutMarkUp } from './parse';
export { UnderlinedText } from './UnderlinedText';
