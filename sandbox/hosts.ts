/** Pictures and uploads have no host in the world, since it is another one for each who asks: a browser, a phone, a test. */
export const withHost = (json: string, host = '') => json.replace(/"\/(pictures|uploads)\//g, `"http://${host}/$1/`);
