/** In milliseconds: a cheap phone's camera needs some seconds to open. */
const PATIENCE = 10_000;

/** While another app or a call holds the camera, it neither opens nor fails. */
export const withPatience = <Opened>(opening: Promise<Opened>): Promise<Opened> =>
  Promise.race([
    opening,
    new Promise<never>((_, reject) => {
      setTimeout(() => reject(new Error('The camera does not open.')), PATIENCE);
    }),
  ]);
