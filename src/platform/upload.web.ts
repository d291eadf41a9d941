import { appendFile } from './formFile';
import { noAnswer } from './noAnswer';
import { askBeforeClosing } from './pageClosing.web';
import type { Upload, UploadAnswer } from './upload';

/** Sends a file in a form. Closing the page would stop the upload, so the browser asks first. */
export async function upload(url: string, { uri, fieldName, mimeType, headers, parameters }: Upload): Promise<UploadAnswer> {
  const form = new FormData();
  for (const [name, value] of Object.entries(parameters)) form.append(name, value);
  await appendFile(form, fieldName, { uri, type: mimeType, name: nameOf(uri, mimeType) });
  return askBeforeClosing(send(url, { method: 'POST', headers, body: form })).catch((cause) => {
    throw new Error(noAnswer, { cause });
  });
}

async function send(url: string, request: RequestInit): Promise<UploadAnswer> {
  const answer = await fetch(url, request);
  return { status: answer.status, headers: Object.fromEntries(answer.headers), body: await answer.text() };
}

/** The URL of a local file has no file extension. */
const nameOf = (uri: string, mimeType: string) => `${uri.split('/').pop()}.${mimeType.startsWith('video/') ? 'mp4' : 'jpg'}`;
