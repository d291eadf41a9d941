/**
 * Builds the Google Play addresses of two apps from their ids.
 */
const page = (id: string) => `https://play.google.com/store/apps/details?id=${id}`;

export const cleanerAppPage = page('com.zelmo.cleaner');
export const hostAppPage = page('com.zelmo.host');
