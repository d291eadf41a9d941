/**
 * Adds the request's host to picture and upload URLs. They are stored without one, because browsers, phones and tests use different hosts.
 */
export const withHost = (json: string, host = '') => json.replace(/"\/(pictures|uploads)\//g, `"http://${host}/$1/`);
