/*
 * Checks which group of texts each level gets, and that instant bids can replace all of them or
 * only the meaning.
 */
import { cleanerLevelInformation } from './cleanerLevels';
import type { Translate } from './translation';

/**
 * Returns the key without its prefix, so the results show which group each text came from, such as
 * "betterAccess.name".
 */
const t = ((key: string) => key.replace('marketplaceProfile.levels.', '')) as Translate;

const instantBids = 'standardAccessWithInstantBidsEnabled';

// Nine and ten projects lie on either side of the limit.
test.each([
  ['standard_access', false, 9, 'standardAccess', 'standardAccess'],
  ['standard_access', false, 10, 'standardAccess', instantBids],
  ['standard_access', true, 0, instantBids, instantBids],
  ['better_access', true, 50, 'betterAccess', 'betterAccess'],
  [undefined, false, 0, 'noAccess', 'noAccess'],
  ['a level of tomorrow', false, 0, 'noAccess', 'noAccess'],
])('describes %s (instant bids: %s, projects: %d)', (level, canInstantBid, projects, name, meaning) => {
  expect(cleanerLevelInformation(t, level, canInstantBid, projects)).toEqual({
    name: `${name}.name`,
    howCanImprove: `${name}.howCanImprove`,
    whatItMeans: `${meaning}.whatItMeans`,
  });
});
