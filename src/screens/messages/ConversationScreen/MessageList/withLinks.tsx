import { UnderlinedText } from '../../../../components/ParsedText';
import { openUrl } from '../../../../utils/openUrl';

/** Web address, without the punctuation that may follow it in a sentence. */
const webAddress = /((?:https?:\/\/|\bwww\.)\S*[^\s.,:;!?'")])/i;

/** Makes the web addresses in a message pressable. `onLongPress` is for links, whose long presses the message itself doesn't receive. */
export const withLinks = (text: string, color: string, onLongPress: () => void) =>
  // `split` also returns the addresses, at the odd indices.
  text.split(webAddress).map((part, index) => {
    if (index % 2 === 0) return part;
    const key = `${index}`;
    const open = () => openUrl(part.replace(/^www/i, 'https://$&'));
    return (
      <UnderlinedText key={key} role="link" color={color} onPress={open} onLongPress={onLongPress}>
        {part}
      </UnderlinedText>
    );
  });
