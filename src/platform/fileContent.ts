/** A chosen file as uploading libraries want it: on a phone its address, from which they read. */
export const fileContent = async (uri: string): Promise<string | File> => uri;
