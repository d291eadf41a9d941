import Constants from 'expo-constants';

const { expoConfig } = Constants;

/** The `extra` values from `app.config.js`. */
export const buildValues: Readonly<Record<string, string | undefined>> = expoConfig?.extra ?? {};

export const buildVersion = expoConfig?.version ?? '';

/** The project that sends the push messages, if the build service knows it. */
export const buildServiceProjectId = Constants.easConfig?.projectId;
