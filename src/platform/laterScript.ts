/** Calls `load` directly, because on Android all scripts are installed with the app. */
export const laterScript = <Script>(load: () => Promise<Script>): Promise<Script> => load();
