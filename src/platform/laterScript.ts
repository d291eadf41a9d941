/** A phone has all scripts from the start. */
export const laterScript = <Script>(load: () => Promise<Script>): Promise<Script> => load();
