import Constants from 'expo-constants';

const { expoConfig } = Constants;

/** The `extra` values from `app.config.js`. */
export const buildValues: Readonly<Record<string, string | undefined>> = expoConfig?.extra ?? {};

export const buildVersion = expoConfig?.version ?? '';

/** Id of the Expo project for push messages. Undefined if the build has none. */
export const buildServiceProjectId = Constants.easConfig?.projectId;
