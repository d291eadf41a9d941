/** A browser holds a fetched file in memory until the page closes or it is removed. */
export const downloads = {
  async fetch(url: string, name: string): Promise<string> {
    const answer = await fetch(url);
    if (!answer.ok) throw new Error(`${name} was not downloaded: status ${answer.status}`);
    return URL.createObjectURL(await answer.blob());
  },
  remove: (uri: string): void => URL.revokeObjectURL(uri),
};
