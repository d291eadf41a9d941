import { File, UploadType } from 'expo-file-system';
import { AppState } from 'react-native';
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
 * Sends a file in a form. The transfer goes on while the cleaner uses another app, as long as Android lets it:
 * one that was cut off meanwhile begins again when the cleaner comes back.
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
    if (!wasAway) throw new Error(noAnswer, { cause });
  } finally {
    subscription.remove();
  }
  await comeBack();
  return upload(url, request);
}

const isAway = () => AppState.currentState === 'background';

/** The phone gives the app its connection back a moment after its screen. */
const PAUSE = 1000;

async function comeBack() {
  if (isAway()) {
    await new Promise<void>((resolve) => {
      const subscription = AppState.addEventListener('change', () => {
        if (isAway()) return;
        subscription.remove();
        resolve();
      });
    });
  }
  await new Promise((resolve) => setTimeout(resolve, PAUSE));
}
