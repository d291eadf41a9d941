import { BCText, type BCTextProps } from '@brcv/brindlecove-shared-react';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { BoldText } from './BoldText';
import { openLink } from './openLink';
import { parse, type Run } from './parse';
import { UnderlinedText } from './UnderlinedText';

export type ParsedTextProps = Omit<BCTextProps, 'children'> & {
  children?: string | null;
  /** Whether to ask before a link opens in the browser. */
  showAlertBeforeOpeningLink?: boolean;
  /** Handlers for links whose target is a name instead of a URL. */
  customLinkPress?: Readonly<Record<string, (() => void) | undefined>>;
  linkColor?: string;
  testId?: string;
};

/** Text with markup for bold words, links and line breaks. */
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
