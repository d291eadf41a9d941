/*
 * Collects the addresses of web pages that the app refers to. Paths are resolved against `apiUrl`,
 * while store and Stripe addresses are complete.
 */
import { apiUrl } from './config';

const inStore = (id: string) => `https://play.google.com/store/apps/details?id=${id}`;
/**
 * A path with a leading slash replaces any path in `apiUrl`; only its origin is kept.
 */
export const onWebSite = (path: string) => new URL(path, apiUrl).href;

/**
 * These addresses are computed once, when the module loads.
 */
export const webPages = {
  cleanerApp: inStore('com.zelmo.cleaner'),
  hostApp: inStore('com.zelmo.host'),
  privacyPolicy: onWebSite('/privacy'),
  /** How cleaners keep their customers. */
  successfulCleaner: onWebSite('/how-to-be-a-successful-airbnb-cleaner-on-zelmo/'),
  termsOfService: onWebSite('/terms-of-service'),
  rotamintApp: inStore('com.rotamint.app'),
  rotamintForTeams: inStore('com.rotamint.teams'),
  stripeDashboard: 'https://dashboard.stripe.com',
  stripeDashboardSettings: 'https://dashboard.stripe.com/settings',
  commercialArbitrationRules: onWebSite('/arbitration/commercial-rules.pdf'),
  employmentArbitrationRules: onWebSite('/arbitration/employment-rules.pdf'),
};

/** Path of the page where cleaners get badges. It has to be opened with the cleaner signed in. */
export const badgesPage = '/marketplace-application/premium-badges/';

/**
 * The keys are the app's language codes, so Portuguese is found under `xbr`, not `pt`.
 */
const privacyPolicies: Readonly<Record<string, string>> = {
  de: '/de-de/privatsphare/',
  es: '/es-es/politica-de-privacidad/',
  fr: '/fr-fr/politique-de-confidentialite/',
  it: '/it-it/informativa-sulla-privacy/',
  xbr: '/pt-pt/politica-de-privacidade/',
};

/**
 * A language without an entry, such as `en`, gets the general page.
 */
export const privacyPolicyIn = (locale: string) => onWebSite(privacyPolicies[locale] ?? '/privacy/');
export const publicProfileOf = (contractorId: number | string) => onWebSite(`/vacation-rental-cleaner-profile/${contractorId}`);
