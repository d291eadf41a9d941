import { buildVersion } from '../platform/buildValues';
import { appEnv } from './config';

/** Returns the app's version. Outside production, it includes the environment. */
export const getAppVersion = () => (appEnv === 'production' ? buildVersion : `${buildVersion}-${appEnv}`);
