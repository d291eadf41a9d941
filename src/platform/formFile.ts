export type FormFile = { uri: string; name: string; type: string };

/** Adds a file of the phone to a form. The phone reads it while it is being sent. */
export async function appendFile(form: FormData, field: string, file: FormFile): Promise<void> {
  // React Native's forms take such a description in place of the content.
  form.append(field, file as unknown as Blob);
}
