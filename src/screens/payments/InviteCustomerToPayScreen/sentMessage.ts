import type { Translate } from '../../../utils/translation';
import { firstWord } from '../../../utils/wording';

/** Returns a message with the first names of up to four invited customers. */
export function sentMessage(t: Translate, fullNames: readonly string[]): string {
  const names = fullNames.slice(0, 4).map(firstWord);
  const finalName = names.pop();
  return names.length === 0
    ? t('inviteToPay.confirmationAlert.single', { customerName: finalName })
    : t('inviteToPay.confirmationAlert.multiple', { name: names.join(', '), finalName });
}
