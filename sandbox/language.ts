import { AsyncLocalStorage } from 'node:async_hooks';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { type Translate, t } from '../src/utils/translation';
import type { Sandbox } from './sandbox';
import { senderOf } from './session';

/** Cleaner whose request is being answered. */
const cleaner = new AsyncLocalStorage<{ locale_code: string } | undefined>();

/** Calls `answer`, and uses the cleaner's language until it has finished. */
export const speakTo = (contractor: { locale_code: string } | undefined, answer: () => void) => cleaner.run(contractor, answer);

/** Answers each request in the language of the cleaner who has sent it. */
export const speakToSender = (sandbox: Sandbox) => (request: FastifyRequest, _reply: FastifyReply, done: () => void) =>
  speakTo(senderOf(sandbox.world, request)?.contractor, done);

/** Returns the language for texts and dates, as the app names it: "de", "xbr". Outside of a cleaner's request, this is English. */
export const language = () => cleaner.getStore()?.locale_code || 'en';

/** Returns the same language as `Intl` names it. */
export const intlLocale = () => (language() === 'xbr' ? 'pt-BR' : language());

/** Returns the entry for this language, or else the English one. */
export const inLanguage = <Entry>(entries: Readonly<Record<string, Entry> & { en: Entry }>) => entries[language()] ?? entries.en;

/** Returns a text of the app in this language. */
export const text: Translate = (key, values) => t(key, { ...values, locale: language() });
