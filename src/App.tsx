/*
 * Sets up the app-wide services while the module loads, then renders the navigation inside its
 * providers. Two flags, one for the fonts and one for the language, may be set in either order.
 * Once both are set, the second effect hides the splash screen and schedules the update check.
 */
import { fonts } from '@brcv/brindlecove-shared-react/fonts';
import { iconFontFamily } from '@brcv/brindlecove-shared-react/Icon';
import { useEffect, useState } from 'react';
import { LogBox } from 'react-native';
import { Router } from './navigation/Router';
import { buildVersion } from './platform/buildValues';
import { loadFonts } from './platform/fontLoader';
import { monitoring } from './platform/monitoring';
import { push } from './platform/push';
import { installRandomSource } from './platform/random';
import { splash } from './platform/splash';
import { survey } from './platform/survey';
import { Providers } from './providers/Providers';
import { setRequestDefaults } from './services/requestDefaults';
import { reportFailedRequests } from './services/requestErrors';
import { followServerClock } from './services/serverClock';
import { repeatInNewSession } from './services/session';
import { checkForUpdates } from './utils/checkForUpdates';
import { appEnv, newRelicAndroidAppToken, survicateWorkspaceKey } from './utils/config';
import { launchLink } from './utils/launchLink';
import { logError } from './utils/logError';
import { resetNavigation } from './utils/resetNavigation';

const UPDATE_CHECK_DELAY = 2000;

/** These calls must run before the first render, because the first screen sends requests at once. */
splash.keep();
installRandomSource();
setRequestDefaults();
repeatInNewSession();
reportFailedRequests();
followServerClock();
push.presentQuietly();
LogBox.ignoreLogs(['Expected style']);
// If the fonts can't be loaded, the app works without them.
const fontsReady = loadFonts({ ...fonts, [iconFontFamily]: require('@brcv/brindlecove-shared-react/iconFont') }).catch(logError);

/** Renders the app at once. The splash screen covers it until the fonts and the language are loaded. */
export function App() {
  const [fontsLoaded, setFontsLoaded] = useState(false);
  const [localeApplied, setLocaleApplied] = useState(false);

  useEffect(() => {
    survey.start(survicateWorkspaceKey);
    if (appEnv === 'production') monitoring.start({ token: newRelicAndroidAppToken, version: buildVersion });
    // The catch on fontsReady turns a failed load into a fulfilled promise, so this flag is also
    // set without fonts. Otherwise the splash screen would stay forever.
    fontsReady.then(() => setFontsLoaded(true));
    resetNavigation(() => setLocaleApplied(true));
    // Returned without being called: React runs it as the clean-up when the app unmounts.
    return launchLink.end;
  }, []);

  useEffect(() => {
    // The effect runs again when either flag changes, so the first one to arrive stops here.
    if (!fontsLoaded || !localeApplied) return;
    splash.hide();
    const timer = setTimeout(checkForUpdates, UPDATE_CHECK_DELAY);
    // Cancels an update check that is still waiting if the app unmounts within the delay.
    return () => clearTimeout(timer);
  }, [fontsLoaded, localeApplied]);

  return (
    <Providers>
      <Router />
    </Providers>
  );
}
