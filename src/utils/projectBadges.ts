/*
 * Maps the badge values of a project to what the app draws: a label, a colour, and an icon or
 * image. The table holds translation keys instead of texts, and `getBadgeObject` translates the
 * key at each call, so the label follows the translator that is passed in. A value without an
 * entry gives `undefined`, which is how badges stay hidden from cleaners.
 */
import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import type { Drawing } from '../images/drawing';
import { qualityFailed, qualityPassed, rotamint } from '../images/projectBadges';
import { themeColors } from './themeColors';
import { type Translate, t } from './translation';

/**
 * `COMPLETED` and `FINISHED` have the same value, so the one entry under `FINISHED` below serves
 * both. Giving either a new value would separate them.
 */
export const BADGES = {
  MANUAL_PROJECT: 'manual_project',
  GUESTS_LEFT_EARLY: 'guests_left_early',
  GUEST_ARRIVE_SAME_DAY: 'guests_arrive_same_day',
  PROBLEM_REPORTED_ON_PROPERTY: 'problem_report',
  COMPLETED: 'completed',
  UNPUBLISHED: 'unpublished',
  HIDDEN_FROM_CLEANERS: 'hidden_from_cleaners',
  NO_CLEANERS_AVAILABLE: 'no_cleaners_available',
  PAYMENT_STATUS_PAID: 'paid',
  PAYMENT_STATUS_NOT_PAID: 'not_paid',
  IN_PROGRESS: 'in_progress',
  FINISHED: 'completed',
  COMPLETED_IN_ROTAMINT: 'completed_on_rotamint',
  EXPIRED: 'expired',
  NO_LONGER_AVAILABLE: 'no_longer_available',
  QC_PASSED: 'quality_control_pass',
  QC_FAILED: 'quality_control_fail',
  UNASSIGNED_AND_EXPIRING: 'unassigned_and_expiring',
  GHOST_PROJECT: 'ghost_project',
} as const;

/**
 * In the table, `label` is a translation key; in the result of `getBadgeObject`, it is the
 * translated text.
 */
export type Badge = { label: string; color: string; icon?: GlyphName; image?: Drawing };

const { text, warning } = themeColors;

/** Badges that cleaners can see. The others have no entry. */
const looks: Readonly<Record<string, Badge>> = {
  [BADGES.GUESTS_LEFT_EARLY]: { label: 'projectTags.guestsLeftEarly', color: text, icon: 'house-person-leave' },
  [BADGES.GUEST_ARRIVE_SAME_DAY]: { label: 'projectTags.sameDay', color: warning, icon: 'arrow-right-arrow-left' },
  [BADGES.PROBLEM_REPORTED_ON_PROPERTY]: { label: 'projectTags.problemReport', color: text, icon: 'triangle-exclamation' },
  [BADGES.PAYMENT_STATUS_PAID]: { label: 'projectTags.paid', color: text, icon: 'dollar-sign' },
  [BADGES.IN_PROGRESS]: { label: 'projectTags.inProgress', color: text, icon: 'play' },
  [BADGES.FINISHED]: { label: 'projectTags.finished', color: text, icon: 'check' },
  [BADGES.COMPLETED_IN_ROTAMINT]: { label: 'projectTags.completedInRtm', color: 'orange', image: rotamint },
  [BADGES.EXPIRED]: { label: 'projectTags.expired', color: text, icon: 'alarm-exclamation' },
  [BADGES.NO_LONGER_AVAILABLE]: { label: 'projectTags.noLongerAvailable', color: text, icon: 'ghost' },
  [BADGES.QC_PASSED]: { label: 'projectTags.qcPassed', color: text, image: qualityPassed },
  [BADGES.QC_FAILED]: { label: 'projectTags.qcFailed', color: text, image: qualityFailed },
  [BADGES.UNASSIGNED_AND_EXPIRING]: { label: 'projectTags.unassignedAndExpiring', color: warning, icon: 'triangle-exclamation' },
  [BADGES.GHOST_PROJECT]: { label: 'projectTags.noLongerAvailable', color: text, icon: 'ghost' },
};

/** Returns `undefined` for a badge that cleaners don't see. Components must pass the `t` of `useT`. */
export function getBadgeObject(value: string, translate: Translate = t): Badge | undefined {
  // The own-property check keeps a value such as "constructor" from finding something inherited
  // from `Object.prototype`.
  const look = Object.hasOwn(looks, value) ? looks[value] : undefined;
  // Copies the entry, because writing the translated label into the shared table would destroy the
  // key for the next call.
  return look && { ...look, label: translate(look.label) };
}
