import { appEnv } from '../utils/config';
import { http } from './http';

type Answer = { items: { translation: string }[] };

/** Elsewhere there is no translator: a full stop in front marks what would be translated. */
const hasTranslator = ['quality', 'production'].includes(appEnv);
const marked = (text: string) => `.${text}`;

/** Translates into the cleaner's own language; gives nothing for a text that is written in it. */
export async function translateText(text: string): Promise<string | undefined> {
  if (!hasTranslator) return marked(text);
  const { data } = await http.post<{ data: Answer & { targetLangIsSameAsSource?: boolean } }>('/api/3.0/translate', { texts: [text] });
  return data.data.targetLangIsSameAsSource ? undefined : data.data.items[0]?.translation;
}

/** Translates into any language; gives the translations in the order of the texts. */
export async function translateTexts(texts: string[], target: string): Promise<string[]> {
  if (!hasTranslator) return texts.map(marked);
  const { data } = await http.post<{ data: Answer }>('/api/3.0/translate/unsupported-language', { texts, target });
  return data.data.items.map(({ translation }) => translation);
}
