import { BCText } from '@brcv/brindlecove-shared-react';
import { onOneLine, plain } from '../../../../utils/wording';

type HighlightedProps = { text?: string | null; query: string };

export const HighlightedName = (props: HighlightedProps) => <Highlighted {...props} textStyle="caption2" />;

export const HighlightedMessage = ({ isMine, ...props }: HighlightedProps & { isMine: boolean }) => (
  <Highlighted {...props} textStyle="body2" before={isMine ? 'You: ' : ''} shorten={lastWords} />
);

type Options = {
  textStyle: string;
  before?: string;
  /** Shortens the text before the match. */
  shorten?: (text: string) => string;
};

/** Highlights the first match. */
function Highlighted({ text, query, textStyle, before = '', shorten = (all) => all }: HighlightedProps & Options) {
  if (!text) return <BCText textStyle={textStyle}> </BCText>;
  const start = plain(text).indexOf(plain(query));
  const end = start + query.length;
  return (
    <BCText textStyle={textStyle} numberOfLines={2} style={{ flexShrink: 1 }}>
      {before}
      {start < 0 ? (
        text
      ) : (
        <>
          {shorten(text.slice(0, start))}
          <BCText textStyle={textStyle} color="main">
            {text.slice(start, end)}
          </BCText>
          {text.slice(end)}
        </>
      )}
    </BCText>
  );
}

/** Returns the last words of a text, at most 10 letters. With more before it, a match could end up below the two visible lines. */
function lastWords(text: string) {
  const line = onOneLine(text);
  const start = line.search(/(^|\s).{0,10}$|$/);
  return start > 0 ? `…${line.slice(start)}` : line;
}
