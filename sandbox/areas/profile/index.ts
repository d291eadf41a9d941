/*
 * Serves and changes a cleaner's profile, keeping its state on the account in the sandbox's world.
 * Saving the form takes one of two ways: cleaners outside the marketplace get their changes at
 * once, while those of marketplace cleaners wait on the account until a scheduled review applies
 * or drops them. Service areas are an exception, as they change immediately but may need a
 * confirmation first. The photos, reviews and video routes are registered from here too, together
 * with some plain web pages.
 */
import type { FastifyInstance } from 'fastify';
import { breaksRules } from '../../messageRules';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { DAY, monthDayOf, utcText } from '../../times';
import { escaped, sendWebPage } from '../../webSite';
import { notify } from '../notifications';
import { stageOf } from '../offers/record';
import { approvePhotos, firstPhotos, photos, uploadedPhotos } from './photos';
import { ratingOf, reviews } from './reviews';
import { areasOf, questionAbout } from './serviceAreas';
import { videoBio } from './videoBio';

export const REVIEW_PROFILE = 'the reviewers look at a profile';

/**
 * Negative numbers give past days. The date is the calendar day in New York, not that of the
 * machine.
 */
const dayFromNow = (days: number) => monthDayOf(utcText(Date.now() + days * DAY), 'America/New_York');

/**
 * A function rather than a constant, so that each account gets its own objects; photos and changes
 * are later modified in place.
 */
export const createProfile = () => ({
  workPhotos: firstPhotos(),
  /** Changes that wait for the reviewers' approval. */
  profileChanges: {} as Record<string, string>,
  hasLogoInVideo: false,
  scoreMetrics: {
    score_level: 'better_access',
    score_state: 'up_state',
    last_score_metric_level: 'standard_access',
    customers_retained: 12,
    customers_retained_state: 'up_state',
    customers_percentage: 80,
    response_time: 3,
    response_time_state: 'equal_state',
    response_percentage: 95,
  },
});

/** Returns the score of a cleaner who hasn't worked for the marketplace yet. */
export const firstScore = () => ({
  scoreMetrics: {
    ...createProfile().scoreMetrics,
    score_level: 'limited_access',
    score_state: 'equal_state',
    last_score_metric_level: 'limited_access',
    customers_retained: 0,
    customers_retained_state: 'equal_state',
    customers_percentage: 0,
    response_time: 0,
    response_percentage: 0,
  },
});

type Form = Record<string, string | undefined>;

const texts = ['first_name', 'last_name', 'short_bio', 'business_name', 'website', 'facebook', 'instagram', 'tiktok', 'twitter'];

export function profile(fastify: FastifyInstance, sandbox: Sandbox) {
  photos(fastify, sandbox);
  reviews(fastify, sandbox);
  videoBio(fastify, sandbox);

  // Both dates are computed for each request, so the last score is always a week old and the next
  // a week away.
  fastify.get('/api/3.0/cleaners/:id/score-metrics', (request) => ({
    data: { ...accountOf(sandbox.world, request).scoreMetrics, last_score_metric_date: dayFromNow(-7), next_update: dayFromNow(7) },
  }));

  fastify.post<{ Body: Form }>('/api/3.0/cleaner/settings/profile', (request, reply) => {
    const { body } = request;
    const own = accountOf(sandbox.world, request);
    const { contractor } = own;
    const picture = sandbox.filesOf(request).find(({ field }) => field === 'picture')?.url;
    // A text that the form leaves out is saved as empty, so a request has to send all nine, not
    // just the changed ones.
    const values = Object.fromEntries(texts.map((name) => [name, body[name] ?? '']));
    // Without an uploaded picture the key is missing altogether, which keeps the current image
    // when the changes are assigned.
    const changes = { ...values, ...(picture && { image_full_url: picture }) };

    if (!contractor.is_marketplace_cleaner) {
      const { street_address = '', city = '', state = '', country = '', zip_code = '', latitude, longitude } = body;
      const address = { city, state, country, latitude: Number(latitude), longitude: Number(longitude) };
      const max_distance_meters = Number(body.miles_willing_to_travel);
      // The first area keeps its id, or gets 1 if there was none. This one area then replaces the
      // whole list.
      const area = { id: contractor.service_areas[0]?.id ?? 1, street: street_address, zip_code, max_distance_meters, ...address };
      Object.assign(contractor, changes, address, { street_address, service_areas: [area] });
      return { service_areas: contractor.service_areas };
    }

    const areas = areasOf(body, contractor.service_areas);
    const question = questionAbout(areas, contractor.service_areas);
    // Nothing has been changed up to here, so a cleaner who doesn't confirm loses nothing. The app
    // can repeat the same request with `force_confirmation`.
    if (question && !body.force_confirmation) return reply.code(422).send({ message: question });
    if (question) {
      own.hasUpdatedServiceAreas = true;
      const { world } = sandbox;
      // Just this cleaner's pending offers go. Offers in another stage and those of other cleaners
      // stay.
      world.offers = world.offers.filter((one) => one.cleanerId !== own.id || stageOf(one, own) !== 'pending');
    }
    contractor.service_areas = areas;
    // The number of photos before the upload goes along because the new ids are derived from it.
    own.workPhotos.push(...uploadedPhotos(sandbox, request, own.workPhotos.length));
    // Replaces changes that still wait from an earlier save; the two aren't merged.
    own.profileChanges = changes;
    contractor.has_pending_profile_changes = true;
    sandbox.happenings.later(REVIEW_PROFILE, 20, { accountId: own.id });
    return { service_areas: areas };
  });

  // The account is looked up when the review happens, since it may be gone by then. The short bio
  // alone decides: if it breaks the rules, the names, links and picture sent with it are dropped
  // too. Work photos are approved in both cases.
  sandbox.happenings.define(REVIEW_PROFILE, ({ accountId }) => {
    const account = sandbox.world.accounts.find(({ id }) => id === accountId);
    if (!account) return;
    const isApproved = !breaksRules(account.profileChanges.short_bio ?? '');
    if (isApproved) Object.assign(account.contractor, account.profileChanges);
    // Emptied after approval as well as rejection, so a later review can't apply the same changes
    // again.
    account.profileChanges = {};
    approvePhotos(account.workPhotos);
    account.contractor.has_pending_profile_changes = false;
    notify(sandbox.world, account.id, isApproved ? 'profileApproved' : 'profileRejected');
  });

  fastify.get<{ Params: { id: string } }>('/vacation-rental-cleaner-profile/:id', ({ params }, reply) => {
    const account = sandbox.world.accounts.find(({ id }) => id === Number(params.id));
    if (!account) return reply.code(404).send({});
    const { first_name, last_name, image_full_url, short_bio } = account.contractor;
    const { rating, reviewsNumber } = ratingOf(sandbox.world, account.id);
    const content = `<img src="${image_full_url}" width="100" alt=""><p>${rating} stars, ${reviewsNumber} reviews</p><p>${escaped(short_bio)}</p>`;
    return sendWebPage(reply, `${first_name} ${last_name}`, content);
  });
  fastify.get('/how-to-be-a-successful-airbnb-cleaner-on-zelmo', (_request, reply) =>
    sendWebPage(reply, 'How to be a successful cleaner', '<p>Be on time, answer quickly, and look after your customers.</p>'),
  );
  // `privacyPages` is declared below, which works as long as `profile` is called after the module
  // has loaded.
  for (const [path, title] of Object.entries(privacyPages)) fastify.get(path, (_request, reply) => sendWebPage(reply, title));
}

const privacyPages = {
  '/privacy': 'Privacy Policy',
  '/de-de/privatsphare': 'Datenschutzerklärung',
  '/es-es/politica-de-privacidad': 'Política de privacidad',
  '/fr-fr/politique-de-confidentialite': 'Politique de confidentialité',
  '/it-it/informativa-sulla-privacy': 'Informativa sulla privacy',
  '/pt-pt/politica-de-privacidade': 'Política de Privacidade',
};
