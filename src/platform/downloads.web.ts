/** A browser keeps a downloaded file in memory until it is removed or the page closes. */
export const downloads = {
  async fetch(url: string, name: string): Promise<string> {
    const answer = await fetch(url);
    if (!answer.ok) throw new Error(`${name} was not downloaded: status ${answer.status}`);
    return URL.createObjectURL(await answer.blob());
  },
  remove: (uri: string): void => URL.revokeObjectURL(uri),
};
