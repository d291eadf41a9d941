import { buildServiceProjectId, buildValues } from '../platform/buildValues';
import { developmentMachine, pageOrigin } from '../platform/origin';

/** Address of the sandbox, which replaces the server in builds without an `apiUrl`. By default, it runs where the app was loaded from. */
const sandboxUrl = buildValues.sandboxUrl ?? pageOrigin ?? `http://${developmentMachine ?? '10.0.2.2'}:4010`;

/** Returns a value of the build. The default only applies to builds without an `apiUrl`. */
const value = (name: string, inSandbox = '') => buildValues[name] ?? (buildValues.apiUrl ? '' : inSandbox);

function address(name: string, inSandbox = sandboxUrl) {
  const named = value(name, inSandbox);
  // On a phone, "localhost" is the phone itself.
  return pageOrigin || !developmentMachine ? named : named.replace('//localhost', `//${developmentMachine}`);
}

export const appEnv = buildValues.appEnv ?? (buildValues.apiUrl ? '' : 'quality');
export const apiUrl = address('apiUrl').replace(/\/+$/, '');
export const websocketUrl = address('websocketUrl');
export const clientId = value('clientId');
export const clientSecret = value('clientSecret');
export const intercomAccessToken = value('intercomAccessToken');
export const rotamintUrl = address('rotamintUrl');
export const rotamintS3ImagesBucket = address('rotamintS3ImagesBucket', `${sandboxUrl}/pictures/`);
/** Google's service for maps and places. The sandbox replaces it too. */
export const googleMapsUrl = address('googleMapsUrl') || 'https://maps.googleapis.com';
/** Empty if the chat client should use its default address. */
export const streamIOUrl = address('streamIOUrl', `${sandboxUrl}/chat-service`);
export const streamIOApiKey = value('streamIOApiKey', 'sandbox-chat');
export const newStreamIOApiKey = value('newStreamIOApiKey', 'sandbox-chat-new');
export const pushProjectId = buildValues.pushProjectId ?? buildServiceProjectId;
export const videoAskUrl = address('videoAskUrl', `${sandboxUrl}/video-ask`);
export const segmentApiKey = value('segmentApiKey');
export const newRelicIOSAppToken = value('newRelicIOSAppToken');
export const newRelicAndroidAppToken = value('newRelicAndroidAppToken');
export const statsigApiKey = value('statsigApiKey');
export const survicateWorkspaceKey = value('survicateWorkspaceKey');

/** Key for maps and places. Production builds have their own. */
export const googleApiKey = appEnv === 'production' ? value('androidGoogleApiKey') : (buildValues.devGoogleApiKey ?? 'MOCK_VAL');
