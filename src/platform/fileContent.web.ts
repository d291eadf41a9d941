/**
 * Reads the URI's content into a `File` without a name.
 */
export async function fileContent(uri: string): Promise<string | File> {
  const content = await (await fetch(uri)).blob();
  return new File([content], '', { type: content.type });
}
