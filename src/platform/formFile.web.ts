import type { FormFile } from './formFile';

/** Adds a file that the browser holds, or a stored one by its address, to a form. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: FormFile): Promise<void> {
  const answer = await fetch(uri);
  // What a server sends in place of a stored picture must not replace it.
  if (!answer.ok) throw new Error(`No file for ${name}: ${answer.status}`);
  form.append(field, new Blob([await answer.blob()], { type }), name);
}
