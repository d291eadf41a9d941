import { links } from '../platform/links';
import { logError } from './logError';
import { t } from './translation';
import { webPages } from './webPages';

/** Opens the Rotamint app on its home screen, or its page in the store. */
export const openRotamint = () =>
  links.openApp('rotamint://--/home', webPages.rotamintApp).catch((error) => logError(error, { userMessage: t('generalError') }));
