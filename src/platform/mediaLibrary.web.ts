/** A browser has no albums: the picture goes where its downloads go. */
export async function saveToAlbum(uri: string, title: string): Promise<void> {
  const link = document.createElement('a');
  link.href = uri;
  link.download = title;
  link.click();
}
