import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import dayjs from 'dayjs';
import type { BadgeType } from '../../../images/badges';
import type { ContractorState } from '../../../reducers/contractor';
import { themeColors } from '../../../utils/themeColors';

/** `renew` is an expired badge, `required` one that the cleaner doesn't have. */
export type BadgeStatus = 'ok' | 'renew' | 'required';

export type Badge = { type: BadgeType; title: string; link: string; status: BadgeStatus; expiresAt?: dayjs.Dayjs; apiStatus?: string };

const shop = 'marketplace-application/premium-badges/buy/?badge=';

const badges: Pick<Badge, 'type' | 'title' | 'link'>[] = [
  { type: 'BONDING', title: 'badgeItems.bondingTitle', link: `${shop}bonding` },
  { type: 'LIABILITY_INSURANCE', title: 'badgeItems.liabilityTitle', link: `${shop}liability-insurance` },
  { type: 'BACKGROUND_CHECK', title: 'badgeItems.backgroundTitle', link: `${shop}background-check` },
  { type: 'LICENSE', title: 'badgeItems.licenseTitle', link: `${shop}license` },
];

type Held = Pick<ContractorState, 'badges' | 'badgesInfo' | 'badgesStatus'>;

/** Returns all badges that exist, with their status for this cleaner. The titles are translation keys. */
export const getBadgeItems = ({ badges: held, badgesInfo, badgesStatus }: Held): Badge[] =>
  badges.map((badge) => {
    const apiStatus = badgesStatus?.[badge.type];
    if (!held?.includes(badge.type)) return { ...badge, apiStatus, status: 'required' };
    const date = dayjs(badgesInfo?.find(({ badgeType }) => badgeType.name === badge.type)?.expires_at ?? null);
    // Without a valid date, the badge doesn't expire.
    const expiresAt = date.isValid() ? date : undefined;
    return { ...badge, apiStatus, expiresAt, status: expiresAt && dayjs().isAfter(expiresAt) ? 'renew' : 'ok' };
  });

type StatusLine = { text: string; icon: GlyphName; iconColor: string };

/** Returns the review status of the documents for a badge, if there is one to show. */
export function getBadgeStatusTextAndIcon({ apiStatus, type }: Pick<Badge, 'apiStatus' | 'type'>): StatusLine | null {
  const isCheck = type === 'BACKGROUND_CHECK';
  if (apiStatus === 'PENDING')
    return {
      text: isCheck ? 'waitingForPersonalInformation' : 'pendingReview',
      icon: 'file-exclamation',
      iconColor: themeColors.deepBlue,
    };
  if (apiStatus === 'REJECTED' && !isCheck) return { text: 'rejectedFiles', icon: 'file-xmark', iconColor: themeColors.redError };
  return null;
}

/** Returns the translation key of the badge's button. */
export function actionFor({ status, apiStatus }: Pick<Badge, 'status' | 'apiStatus'>) {
  if (status === 'renew') return 'renewButton';
  return apiStatus === 'PENDING' || apiStatus === 'REJECTED' ? 'checkStatus' : 'getBadgeButton';
}
