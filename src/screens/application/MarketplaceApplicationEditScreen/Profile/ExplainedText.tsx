/*
 * Places an underlined link, after an optional text, inside one InfoText and calls explain when
 * the link is pressed.
 */
import { InfoText } from '../../../../components/InfoText';
import { UnderlinedText } from '../../../../components/ParsedText';
import { themeColors } from '../../../../utils/themeColors';

type ExplainedTextProps = { text?: string; link: string; explain: () => void };

/**
 * The non-breaking space keeps the link's first word on the same line as the end of the text.
 */
export const ExplainedText = ({ text, link, explain }: ExplainedTextProps) => (
  <InfoText
    renderText={() => (
      <>
        {text && `${text}\u00a0`}
        <UnderlinedText
          role="link"
          textStyle="body2"
          color={themeColors.blueInfoText}
          style={{ color: themeColors.blueInfoText }}
          onPress={explain}
        >
          {link}
        </UnderlinedText>
      </>
    )}
  />
);
