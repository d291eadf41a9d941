import { BCText } from '@brcv/brindlecove-shared-react';

type HighlightedProps = { text?: string | null; query: string };

export const HighlightedName = (props: HighlightedProps) => <Highlighted {...props} textStyle="caption2" />;

export const HighlightedMessage = ({ isMine, ...props }: HighlightedProps & { isMine: boolean }) => (
  <Highlighted {...props} textStyle="body2" before={isMine ? 'You: ' : ''} />
);

/** Highlights the first match. */
function Highlighted({ text, query, textStyle, before = '' }: HighlightedProps & { textStyle: string; before?: string }) {
  if (!text) return <BCText textStyle={textStyle}> </BCText>;
  const start = text.toLowerCase().indexOf(query.toLowerCase());
  const end = start + query.length;
  return (
    <BCText textStyle={textStyle} numberOfLines={2} style={{ flexShrink: 1 }}>
      {before}
      {start < 0 ? (
        text
      ) : (
        <>
          {text.slice(0, start)}
          <BCText textStyle={textStyle} color="main">
            {text.slice(start, end)}
          </BCText>
          {text.slice(end)}
        </>
      )}
    </BCText>
  );
}
