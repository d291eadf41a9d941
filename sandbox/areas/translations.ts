import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';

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

/** The only texts that the sandbox can translate. It treats any other text as English. */
const inEnglish: Record<string, string> = {
  'Bitte auch die Blumen gießen.': 'Please water the flowers too.',
  'Der Hausmeister wohnt im Erdgeschoss.': 'The caretaker lives on the ground floor.',
};

type Texts = { Body: { texts: string[]; target?: string } };

export function translations(fastify: FastifyInstance, _sandbox: Sandbox) {
  fastify.get('/api/3.0/all-service-languages', () => ({ data: { items: languages } }));

  fastify.post<Texts>('/api/3.0/translate', ({ body }) => ({
    data: {
      items: body.texts.map((text) => ({ translation: inEnglish[text] ?? text })),
      targetLangIsSameAsSource: body.texts.every((text) => !(text in inEnglish)),
    },
  }));

  // Despite its name, this endpoint translates into any language.
  fastify.post<Texts>('/api/3.0/translate/unsupported-language', ({ body }) => ({
    data: {
      items: body.texts.map((text) => ({ translation: body.target === 'en' ? (inEnglish[text] ?? text) : `[${body.target}] ${text}` })),
    },
  }));
}
