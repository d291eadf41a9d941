import { buildServiceProjectId, buildValues } from '../platform/buildValues';
import { developmentMachine, pageOrigin } from '../platform/origin';

/**
 * A build that names no platform talks to the sandbox: where live reload has started it, else at the page's origin
 * or on the development machine of a phone. What such a build has stands here alone, as the second argument of `value` and `address`.
 */
const sandboxUrl = buildValues.sandboxUrl ?? pageOrigin ?? `http://${developmentMachine ?? '10.0.2.2'}:4010`;

/** What the build names; the sandbox's own only for a build that names no platform at all. */
const value = (name: string, inSandbox = '') => buildValues[name] ?? (buildValues.apiUrl ? '' : inSandbox);

function address(name: string, inSandbox = sandboxUrl) {
  const named = value(name, inSandbox);
  // To a phone "localhost" is the phone itself.
  return pageOrigin || !developmentMachine ? named : named.replace('//localhost', `//${developmentMachine}`);
}

export const appEnv = buildValues.appEnv ?? (buildValues.apiUrl ? '' : 'quality');
export const apiUrl = address('apiUrl');
export const websocketUrl = address('websocketUrl');
export const clientId = value('clientId');
export const clientSecret = value('clientSecret');
export const intercomAccessToken = value('intercomAccessToken');
export const rotamintUrl = address('rotamintUrl');
export const rotamintS3ImagesBucket = address('rotamintS3ImagesBucket', `${sandboxUrl}/pictures/`);
/** Maps and places: a service of its own, which the sandbox plays too. */
export const googleMapsUrl = address('googleMapsUrl') || 'https://maps.googleapis.com';
/** Empty where the chat service's client knows the address itself. */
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

/** The key for maps and places: a build for production has one of its own. */
export const googleApiKey = appEnv === 'production' ? value('androidGoogleApiKey') : (buildValues.devGoogleApiKey ?? 'MOCK_VAL');
