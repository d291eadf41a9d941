/** A chosen file as uploading libraries want it: in a browser what it holds. */
export async function fileContent(uri: string): Promise<string | File> {
  const content = await (await fetch(uri)).blob();
  return new File([content], '', { type: content.type });
}
