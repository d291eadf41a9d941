/**
 * Gives the address the page came from; a browser has no development machine.
 */
export const pageOrigin: string | undefined = window.location.origin;

export const developmentMachine: string | undefined = undefined;
