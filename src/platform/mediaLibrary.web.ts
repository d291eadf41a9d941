/** Downloads the picture, because browsers have no albums. */
export async function saveToAlbum(uri: string, title: string): Promise<void> {
  const link = document.createElement('a');
  link.href = uri;
  link.download = title;
  link.click();
}
