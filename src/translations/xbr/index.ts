import { inParts } from '../inParts';
import type { Texts } from '../texts';
import { applicationAndProfile } from './applicationAndProfile';
import { chat } from './chat';
import { common } from './common';
import { covidCourse } from './covidCourse';
import { customers } from './customers';
import { customServers } from './customServers';
import { home } from './home';
import { integrations } from './integrations';
import { interactiveTutorial } from './interactiveTutorial';
import { job } from './job';
import { languagesDatesUnits } from './languagesDatesUnits';
import { marketplaceFlow } from './marketplaceFlow';
import { marketplaceTerms } from './marketplaceTerms';
import { notifications } from './notifications';
import { offersAndInstantBids } from './offersAndInstantBids';
import { payments } from './payments';
import { projects } from './projects';
import { reviewsVideoBioHandyman } from './reviewsVideoBioHandyman';
import { settings } from './settings';
import { signIn } from './signIn';
import { support } from './support';

/** The texts of the first screens come first, see `inParts`. */
export const xbr: Texts = inParts(
  () => signIn,
  () => common,
  () => languagesDatesUnits,
  () => home,
  () => chat,
  () => covidCourse,
  () => support,
  () => applicationAndProfile,
  () => interactiveTutorial,
  () => reviewsVideoBioHandyman,
  () => marketplaceFlow,
  () => offersAndInstantBids,
  () => customers,
  () => notifications,
  () => payments,
  () => projects,
  () => job,
  () => settings,
  () => integrations,
  () => marketplaceTerms,
  () => customServers,
);
