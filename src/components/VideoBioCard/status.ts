import type { VideoBio } from '../../services/contractor';
import { themeColors } from '../../utils/themeColors';
import type { Translate } from '../../utils/translation';

/** Returns the text for the video's status, or undefined if it is approved or missing. */
export function statusLine(t: Translate, { videoBioStatus, videoBioRejectionReason: reason }: VideoBio) {
  const told = (text: string) => ({ text: t(`videoBio.profileSection.infoText.${text}`), color: themeColors.blueInfo });
  const failed = (text: string) => ({ text, color: themeColors.red });
  switch (videoBioStatus) {
    case 'PROCESSING':
      return told('processed');
    case 'PROCESSED':
      return told('submitForReview');
    case 'UNDER_REVIEW':
      return told('onReview');
    case 'VIDEO_REJECTED':
      return failed(reason ? t('errors.videoRejectedReason', { reason }) : t('videoBioNotifications.rejected'));
    case 'ERROR':
      return failed(t('errors.whileProcessingVideo'));
    default:
      return undefined;
  }
}

type Action = 'remove' | 'edit' | 'create';

/** Returns what the cleaner can do next, if anything. */
export function nextAction({ videoBioStatus, videoBioUrl }: VideoBio, isOnEditProfileScreen: boolean): Action | undefined {
  switch (videoBioStatus) {
    case 'APPROVED':
      return isOnEditProfileScreen ? 'remove' : undefined;
    case 'PROCESSED':
      return isOnEditProfileScreen ? 'remove' : 'edit';
    case 'VIDEO_REJECTED':
    case 'ERROR':
      return 'create';
    default:
      return videoBioStatus || videoBioUrl ? undefined : 'create';
  }
}
