type Words = { text: string };
export type Run = (Words & { kind: 'plain' }) | (Words & { kind: 'bold' }) | (Words & { kind: 'link'; target: string });

const markUp = /<a(?: href=?['"`](\S+?)['"`])?>.*?<\/a>|<b>.*?<\/b>|<strong>.*?<\/strong>|<\/?br>/g;

/** Splits a text into plain, bold and linked parts. Unknown markup stays in the text. */
export function parse(text: string): Run[] {
  const runs: Run[] = [];
  let end = 0;
  for (const match of text.matchAll(markUp)) {
    runs.push({ kind: 'plain', text: text.slice(end, match.index) }, runOf(match));
    end = match.index + match[0].length;
  }
  runs.push({ kind: 'plain', text: text.slice(end) });
  return runs.filter((run) => run.text !== '').map((run) => ({ ...run, text: run.text.replaceAll('&#39;', "'") }));
}

function runOf([match, target]: RegExpMatchArray): Run {
  const text = match.slice(match.indexOf('>') + 1, match.lastIndexOf('<'));
  if (/<\/(b|strong)>/.test(match)) return { kind: 'bold', text };
  if (/^<\/?br>$/.test(match)) return { kind: 'plain', text: '\n' };
  return target ? { kind: 'link', text, target } : { kind: 'plain', text };
}

export const withoutMarkUp = (text: string) =>
  parse(text)
    .map((run) => run.text)
    .join('');
