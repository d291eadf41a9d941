/*
 * Serves the question of how a new cleaner heard of the app and marks the onboarding as completed
 * once the answers arrive. The two routes don't depend on each other.
 */
import type { FastifyInstance } from 'fastify';
import { inLanguage } from '../../language';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';

/**
 * The position in a list determines the answer's id, so all languages need the same answers in the
 * same order.
 */
const reasons = {
  en: ['A host invited me', 'Search engine', 'Social media', 'A friend or colleague', 'Something else'],
  de: ['Einladung eines Gastgebers', 'Suchmaschine', 'Soziale Medien', 'Freunde oder Kollegen', 'Etwas anderes'],
  es: ['Me invitó un anfitrión', 'Buscador', 'Redes sociales', 'Amigos o colegas', 'Otra cosa'],
  fr: ["Invitation d'un hôte", 'Moteur de recherche', 'Réseaux sociaux', 'Amis ou collègues', 'Autre chose'],
  it: ['Invito di un host', 'Motore di ricerca', 'Social media', 'Amici o colleghi', 'Altro'],
  xbr: ['Convite de um anfitrião', 'Site de busca', 'Redes sociais', 'Amigos ou colegas', 'Outra coisa'],
};

/** First questions to a new cleaner. Answering them ends the onboarding for good. */
export function onboarding(fastify: FastifyInstance, sandbox: Sandbox) {
  // Ids start at 1, so the last of the five answers has the id 5 in each language.
  fastify.get('/api/3.0/about-us/list', () => ({ data: { reasonsList: inLanguage(reasons).map((title, i) => ({ id: i + 1, title })) } }));
  fastify.post('/api/3.0/contractors/save-onboarding-informations', (request) => {
    // Only this flag changes. The answers themselves aren't read.
    accountOf(sandbox.world, request).contractor.completed_onboarding = true;
    return {};
  });
}
