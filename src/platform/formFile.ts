export type FormFile = { uri: string; name: string; type: string };

/** Adds a local file to a form. Its content is read while the form is sent. */
export async function appendFile(form: FormData, field: string, file: FormFile): Promise<void> {
  // React Native accepts this description instead of the content.
  form.append(field, file as unknown as Blob);
}
