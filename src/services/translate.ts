import { appEnv } from '../utils/config';
import type { TranslationLanguage } from './chat';
import { http } from './http';

type Answer = { items: ({ translation: string } | null)[] };

/** Other environments have no translator. There, a leading dot marks a text as translated. */
const hasTranslator = ['quality', 'production'].includes(appEnv);
const marked = (text: string) => `.${text}`;

/** Returns the available target languages, or samples if there is no translator. */
export async function fetchTranslationLanguages(): Promise<TranslationLanguage[]> {
  if (!hasTranslator) return sampleLanguages;
  const { data } = await http.get<{ data: { items: TranslationLanguage[] } }>('/api/3.0/all-service-languages', { answer: 'record' });
  return data.data.items;
}

const sampleLanguages: TranslationLanguage[] = [
  { code: 'chk', language: 'Chuukese' },
  { code: 'cv', language: 'Chuvash' },
  { code: 'co', language: 'Corsican' },
  { code: 'crh', language: 'Crimean Tatar' },
  { code: 'hr', language: 'Croatian' },
  { code: 'cs', language: 'Czech' },
  { code: 'da', language: 'Danish' },
  { code: 'zh-CN', language: 'Chinese (Simplified)' },
];

/** Translates into the cleaner's language. Returns undefined if the text is already in that language. */
export async function translateText(text: string): Promise<string | undefined> {
  if (!hasTranslator) return marked(text);
  const { data } = await http.post<{ data: Answer & { targetLangIsSameAsSource?: boolean } }>(
    '/api/3.0/translate',
    { texts: [text] },
    { answer: 'record' },
  );
  return data.data.targetLangIsSameAsSource ? undefined : data.data.items[0]?.translation;
}

/** Translates into any language. Returns the translations in the same order, or undefined if the texts are already in that language. */
export async function translateTexts(texts: string[], target: string): Promise<(string | undefined)[] | undefined> {
  if (!hasTranslator) return texts.map(marked);
  type Translated = { data: Answer; targetLangIsSameAsSource?: boolean };
  const { data } = await http.post<Translated>(
    '/api/3.0/translate/unsupported-language',
    { texts, target },
    { answer: 'record', positional: ['data.items'] },
  );
  return data.targetLangIsSameAsSource ? undefined : data.data.items.map((item) => item?.translation);
}
