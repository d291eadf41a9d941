import type { Translate } from './translation';

/** Levels of access to new customers, from best to worst. */
export const ALL_LEVELS = ['preferred_access', 'better_access', 'standard_access', 'limited_access', 'no_access'] as const;
export type CleanerLevel = (typeof ALL_LEVELS)[number];

/** Change of the score since the last period. */
export const SCORE_STATES = ['up_state', 'down_state', 'equal_state'] as const;

type LevelLook = { texts: string; initialColor: string; reachedColor: string };

const looks: Record<CleanerLevel, LevelLook> = {
  preferred_access: { texts: 'preferredAccess', initialColor: '#2DA867', reachedColor: '#2DA867' },
  better_access: { texts: 'betterAccess', initialColor: '#6AC193', reachedColor: '#2DA867' },
  standard_access: { texts: 'standardAccess', initialColor: '#96D3B3', reachedColor: '#6AC193' },
  limited_access: { texts: 'limitedAccess', initialColor: '#C4E6D4', reachedColor: '#96D3B3' },
  no_access: { texts: 'noAccess', initialColor: 'white', reachedColor: '#C4E6D4' },
};

const textsOf = (t: Translate, group: string) => ({
  name: t(`marketplaceProfile.levels.${group}.name`),
  whatItMeans: t(`marketplaceProfile.levels.${group}.whatItMeans`),
  howCanImprove: t(`marketplaceProfile.levels.${group}.howCanImprove`),
});

/** Returns the name of a cleaner's level, its meaning, and how to reach the next one. */
export function cleanerLevelInformation(t: Translate, scoreLevel?: string | null, canInstantBid = false, projectsCount = 0) {
  const level = ALL_LEVELS.find((known) => known === scoreLevel) ?? 'no_access';
  const texts = textsOf(t, looks[level].texts);
  if (level !== 'standard_access') return texts;

  const withInstantBids = textsOf(t, 'standardAccessWithInstantBidsEnabled');
  if (canInstantBid) return withInstantBids;
  // With standard access, instant bids become available after ten projects.
  return projectsCount >= 10 ? { ...texts, whatItMeans: withInstantBids.whatItMeans } : texts;
}

/** Returns all levels, with colours for a scale. No screen uses it yet. */
export const allLevels = (t: Translate) =>
  ALL_LEVELS.map((key) => {
    const { texts, ...colors } = looks[key];
    return { key, ...textsOf(t, texts), ...colors };
  });
