/**
 * Passes errors to New Relic's agent once `start` has been given a token. Until then `agent` stays
 * undefined, so `recordError` does nothing and callers needn't check first.
 */
type Agent = typeof import('newrelic-react-native-agent').default;

let agent: Agent | undefined;

/** Reports crashes and errors to the monitoring service. Without a token, nothing is recorded. */
export const monitoring = {
  start({ token, version }: { token: string; version: string }): void {
    if (!token) return;
    // Loaded here and not by an import at the top, so the package's code doesn't run without a
    // token.
    agent = (require('newrelic-react-native-agent') as { default: Agent }).default;
    agent.startAgent(token, { ...options, logLevel: agent.LogLevel.INFO });
    agent.setJSAppVersion(version);
  },
  recordError(error: Error, attributes: Readonly<Record<string, string | number | boolean>> = {}): void {
    agent?.recordError(error);
    for (const [name, value] of Object.entries(attributes)) agent?.setAttribute(name, value);
  },
};

/**
 * Declared below its use, so `start` may only be called after this module has finished loading.
 */
const options = {
  analyticsEventEnabled: true,
  crashReportingEnabled: true,
  interactionTracingEnabled: true,
  networkRequestEnabled: true,
  networkErrorRequestEnabled: true,
  // Bodies contain passwords and tokens.
  httpRequestBodyCaptureEnabled: false,
  httpResponseBodyCaptureEnabled: false,
  loggingEnabled: true,
  webViewInstrumentation: true,
  fedRampEnabled: false,
  offlineStorageEnabled: true,
  backgroundReportingEnabled: false,
  newEventSystemEnabled: false,
};
