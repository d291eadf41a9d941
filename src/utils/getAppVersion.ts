import { buildVersion } from '../platform/buildValues';
import { appEnv } from './config';

/** The app's version, outside production with the environment's name. */
export const getAppVersion = () => (appEnv === 'production' ? buildVersion : `${buildVersion}-${appEnv}`);
