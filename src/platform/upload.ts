import { File, UploadType } from 'expo-file-system';
import { noAnswer } from './noAnswer';

export type Upload = {
  uri: string;
  fieldName: string;
  mimeType: string;
  headers: Record<string, string>;
  parameters: Record<string, string>;
};

export type UploadAnswer = { status: number; headers: Record<string, string>; body: string };

/** Sends a file in a form. The transfer goes on while the cleaner uses another app. */
export async function upload(url: string, { uri, ...options }: Upload): Promise<UploadAnswer> {
  const file = new File(uri);
  try {
    return await file.upload(url, { httpMethod: 'POST', uploadType: UploadType.MULTIPART, ...options });
  } catch (cause) {
    throw file.exists ? new Error(noAnswer, { cause }) : cause;
  }
}
