import { UnderlinedText } from '../../../../components/ParsedText';
import { openUrl } from '../../../../utils/openUrl';

/** Web address, without the punctuation that may follow it in a sentence. */
const webAddress = /((?:https?:\/\/|\bwww\.)\S*[^\s.,:;!?'")])/i;

type TextWithLinksProps = {
  text: string;
  color: string;
  /** Called after a long press on a link, which the message itself doesn't receive. */
  onLongPress: () => void;
};

/** Message text in which web addresses can be pressed. */
export const TextWithLinks = ({ text, color, onLongPress }: TextWithLinksProps) =>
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
