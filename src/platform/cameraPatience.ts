/** In milliseconds. A cheap phone's camera needs some seconds to open. */
const PATIENCE = 10_000;

/** Rejects after a while, because the camera neither opens nor fails while another app or a call uses it. */
export const withPatience = <Opened>(opening: Promise<Opened>): Promise<Opened> =>
  Promise.race([
    opening,
    new Promise<never>((_, reject) => {
      setTimeout(() => reject(new Error('The camera does not open.')), PATIENCE);
    }),
  ]);
