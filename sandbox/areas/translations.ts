/*
 * Imitates a translation service with a list of known phrases. Both translating routes look up
 * each text separately and keep the order of the texts. They differ in the target: the first takes
 * the language of the cleaner who asks, the second the one in the body, or else English.
 */
import type { FastifyInstance } from 'fastify';
import { language } from '../language';
import type { Sandbox } from '../sandbox';
import { phrases } from './phrases';

const languages = [
  { code: 'ar', language: 'Arabic' },
  { code: 'zh-CN', language: 'Chinese (Simplified)' },
  { code: 'nl', language: 'Dutch' },
  { code: 'fr', language: 'French' },
  { code: 'pl', language: 'Polish' },
  { code: 'pt', language: 'Portuguese' },
  { code: 'es', language: 'Spanish' },
  { code: 'uk', language: 'Ukrainian' },
];

/** Returns a text that isn't among the phrases with a mark, e.g. "[fr] …", unless it is to become English. */
function translate(text: string, target: string) {
  // Finds the phrase by its text in any language. An unknown text counts as English, so "Hello"
  // stays as it is for "en" and becomes "[fr] Hello" for "fr".
  const phrase = phrases.find((one) => Object.values(one).includes(text)) ?? { en: text };
  return phrase[target] ?? `[${target}] ${text}`;
}

type Texts = { Body: { texts: string[]; target?: string } };

export function translations(fastify: FastifyInstance, _sandbox: Sandbox) {
  fastify.get('/api/3.0/all-service-languages', () => ({ data: { items: languages } }));

  fastify.post<Texts>('/api/3.0/translate', ({ body }) => {
    // The app's name for Brazilian Portuguese, "xbr", is looked up as "pt".
    const items = body.texts.map((text) => ({ translation: translate(text, language().replace('xbr', 'pt')) }));
    return { data: { items, targetLangIsSameAsSource: items.every(({ translation }, i) => translation === body.texts[i]) } };
  });

  // Despite its name, this endpoint translates into any language.
  fastify.post<Texts>('/api/3.0/translate/unsupported-language', ({ body }) => ({
    data: { items: body.texts.map((text) => ({ translation: translate(text, body.target ?? 'en') })) },
  }));
}
