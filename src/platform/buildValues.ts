import Constants from 'expo-constants';

const { expoConfig } = Constants;

/** The values that the build has attached to the app, by name. */
export const buildValues: Readonly<Record<string, string | undefined>> = expoConfig?.extra ?? {};

export const buildVersion = expoConfig?.version ?? '';

/** The project that push messages are sent from, when the build service knows it. */
export const buildServiceProjectId = Constants.easConfig?.projectId;
