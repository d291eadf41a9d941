type Agent = typeof import('newrelic-react-native-agent').default;

let agent: Agent | undefined;

/** The service that collects the crashes and failures of cleaners' phones; without a token it records nothing. */
export const monitoring = {
  start({ token, version }: { token: string; version: string }): void {
    if (!token) return;
    agent = (require('newrelic-react-native-agent') as { default: Agent }).default;
    agent.startAgent(token, { ...options, logLevel: agent.LogLevel.INFO });
    agent.setJSAppVersion(version);
  },
  recordError(error: Error, attributes: Readonly<Record<string, string | number | boolean>> = {}): void {
    agent?.recordError(error);
    for (const [name, value] of Object.entries(attributes)) agent?.setAttribute(name, value);
  },
};

const options = {
  analyticsEventEnabled: true,
  crashReportingEnabled: true,
  interactionTracingEnabled: true,
  networkRequestEnabled: true,
  networkErrorRequestEnabled: true,
  // Bodies hold passwords and tokens.
  httpRequestBodyCaptureEnabled: false,
  httpResponseBodyCaptureEnabled: false,
  loggingEnabled: true,
  webViewInstrumentation: true,
  fedRampEnabled: false,
  offlineStorageEnabled: true,
  backgroundReportingEnabled: false,
  newEventSystemEnabled: false,
};
