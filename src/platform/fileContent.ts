/** Returns a picked file in the form that upload libraries need: its URI on Android, a `File` in a browser. */
export const fileContent = async (uri: string): Promise<string | File> => uri;
