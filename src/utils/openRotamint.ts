import { links } from '../platform/links';
import { logError } from './logError';
import { t } from './translation';
import { webPages } from './webPages';

/** Opens the sibling scheduling app at its home screen, or where it can be got. */
export const openRotamint = () =>
  links.openApp('rotamint://--/home', webPages.rotamintApp).catch((error) => logError(error, { userMessage: t('generalError') }));
