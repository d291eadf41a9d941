import { File, UploadType } from 'expo-file-system';
import { AppState } from 'react-native';
import { connectionType } from './network';
import { noAnswer } from './noAnswer';

export type Upload = {
  uri: string;
  fieldName: string;
  mimeType: string;
  headers: Record<string, string>;
  parameters: Record<string, string>;
};

export type UploadAnswer = { status: number; headers: Record<string, string>; body: string };

/**
 * Sends a file in a form. The upload continues while the cleaner uses another app, as long as Android allows that. If it fails offline or
 * after the app was in the background, it starts again once the app is active and online.
 */
export async function upload(url: string, request: Upload): Promise<UploadAnswer> {
  const { uri, ...options } = request;
  const file = new File(uri);
  let wasAway = isAway();
  const subscription = AppState.addEventListener('change', () => {
    wasAway ||= isAway();
  });
  try {
    return await file.upload(url, { httpMethod: 'POST', uploadType: UploadType.MULTIPART, ...options });
  } catch (cause) {
    if (!file.exists) throw cause;
    if (!wasAway && !(await isOffline())) throw new Error(noAnswer, { cause });
  } finally {
    subscription.remove();
  }
  do await new Promise((resolve) => setTimeout(resolve, PAUSE));
  while (isAway() || (await isOffline()));
  return upload(url, request);
}

const isAway = () => AppState.currentState === 'background';
const isOffline = async () => (await connectionType()) === 'none';

/** In milliseconds. Android restores the app's connection a moment after its screen. */
const PAUSE = 1000;
