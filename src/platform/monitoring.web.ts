/**
 * Accepts the same calls as the phone's monitoring, but records nothing.
 */
export const monitoring = {
  start(_options: { token: string; version: string }): void {},
  recordError(_error: Error, _attributes?: Readonly<Record<string, string | number | boolean>>): void {},
};
