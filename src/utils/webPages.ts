import { apiUrl } from './config';

const inStore = (id: string) => `https://play.google.com/store/apps/details?id=${id}`;
export const onWebSite = (path: string) => new URL(path, apiUrl).href;

/** Pages outside the app to which it leads. */
export const webPages = {
  cleanerApp: inStore('com.zelmo.cleaner'),
  hostApp: inStore('com.zelmo.host'),
  privacyPolicy: onWebSite('/privacy'),
  termsOfService: onWebSite('/terms-of-service'),
  rotamintApp: inStore('com.rotamint.app'),
  /** The entry for whole teams. */
  rotamintForTeams: inStore('com.rotamint.teams'),
  stripeDashboard: 'https://dashboard.stripe.com',
  stripeDashboardSettings: 'https://dashboard.stripe.com/settings',
  commercialArbitrationRules: onWebSite('/arbitration/commercial-rules.pdf'),
  employmentArbitrationRules: onWebSite('/arbitration/employment-rules.pdf'),
};

/** The page of the web site where badges are got; it wants to know who comes. */
export const badgesPage = '/marketplace-application/premium-badges/';
