import type { Translate } from '../../../utils/translation';

/** Names the first four whom the invitation has reached, by their first names. */
export function sentMessage(t: Translate, fullNames: readonly string[]): string {
  const names = fullNames.slice(0, 4).map((name) => name.split(' ')[0]);
  const finalName = names.pop();
  return names.length === 0
    ? t('inviteToPay.confirmationAlert.single', { customerName: finalName })
    : t('inviteToPay.confirmationAlert.multiple', { name: names.join(', '), finalName });
}
