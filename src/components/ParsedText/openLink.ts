import { showAlert } from '../../platform/alert';
import { links } from '../../platform/links';
import { t } from '../../utils/translation';

/** Texts may come from the server or from other users: of their addresses only these kinds open. */
const openable = /^(https?|mailto|tel):/i;

export async function openLink(target: string, askFirst: boolean) {
  if (!openable.test(target) || (askFirst && !(await isWanted()))) return;
  await links.open(target).catch(() => {});
}

async function isWanted() {
  const buttons = [
    { id: 'open', label: t('okOpen') },
    { id: 'cancel', label: t('cancel'), style: 'cancel' as const },
  ];
  return (await showAlert({ title: t('openInBrowser'), buttons })) === 'open';
}
