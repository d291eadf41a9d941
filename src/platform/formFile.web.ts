import type { FormFile } from './formFile';

/** Adds a local file or a picture from the server to a form. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: FormFile): Promise<void> {
  const answer = await fetch(uri);
  // An error page must not replace the stored picture.
  if (!answer.ok) throw new Error(`No file for ${name}: ${answer.status}`);
  form.append(field, new Blob([await answer.blob()], { type }), name);
}
