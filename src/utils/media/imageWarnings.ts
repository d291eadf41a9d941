/*
 * Turns the findings of a picture analysis into translated warnings. Each finding's key is looked
 * up in `reasons`, and the reason found there selects the text.
 */
import type { PictureAnalysis } from '../../services/pictureAnalysis';
import { t } from '../translation';

export const STATUS_IDS = {
  HAS_FACES: 'has_faces',
  HAS_SUNGLASSES: 'has_sunglasses',
  HAS_PETS: 'has_pets',
  FACES_COUNT: 'faces_count',
  MAY_HAVE_TEXTS: 'may_have_texts',
  MAY_HAVE_SUNGLASSES: 'may_have_sunglasses',
  MAY_HAVE_PETS: 'may_have_pets',
  HAS_ARMS_OR_LEGS: 'has_arms_or_legs',
  MAY_HAVE_ARMS_OR_LEGS: 'may_have_arms_or_legs',
} as const;

/**
 * A key without an entry, such as `HAS_FACES`, gives no warning. The "has" and "may have" findings
 * share a reason, so the same text appears twice if both are set.
 */
const reasons: Readonly<Record<string, string>> = {
  [STATUS_IDS.MAY_HAVE_TEXTS]: 'reasonText',
  [STATUS_IDS.FACES_COUNT]: 'reasonPersons',
  [STATUS_IDS.MAY_HAVE_SUNGLASSES]: 'reasonSunglasses',
  [STATUS_IDS.HAS_SUNGLASSES]: 'reasonSunglasses',
  [STATUS_IDS.HAS_PETS]: 'reasonPets',
  [STATUS_IDS.MAY_HAVE_PETS]: 'reasonPets',
  [STATUS_IDS.HAS_ARMS_OR_LEGS]: 'reasonFullBody',
  [STATUS_IDS.MAY_HAVE_ARMS_OR_LEGS]: 'reasonFullBody',
};

/** Returns what is wrong with a profile picture, in the server's order. */
export const getImageWarnings = (analysis: PictureAnalysis): string[] =>
  Object.entries(analysis)
    .filter(([key, finding]) => reasons[key] && (key === STATUS_IDS.FACES_COUNT ? finding !== 1 : finding))
    .map(([key]) => t(`warnings.userProfilePicture.${reasons[key]}`));
