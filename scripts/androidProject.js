const { readFileSync } = require('node:fs');
const { withMainActivity } = require('expo/config-plugins');
const { withBuildProperties } = require('expo-build-properties');

const creation = 'super.onCreate(null)';

/** Android may end an app in the background and restart it with its first intent, which would open an old link or push message again. */
const forgetOldIntent = `if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }
    ${creation}`;

/** Stores the latest intent, or a link that is tapped while the app restarts would be lost. */
const keepNewIntent = `
  override fun onNewIntent(newIntent: android.content.Intent) {
    intent = newIntent
    super.onNewIntent(newIntent)
  }
}
`;

function followEachIntentOnce(activity) {
  if (activity.includes('onNewIntent')) return activity;
  if (!activity.includes(creation)) throw new Error(`MainActivity has no "${creation}" any more: see scripts/androidProject.js.`);
  return activity.replace(creation, forgetOldIntent).replace(/\}\s*$/, keepNewIntent);
}

const surveysBuild = require.resolve('@survicate/react-native-survicate/android/build.gradle');

/** The Survicate library has its own Maven repository, which the whole project needs. */
const surveysRepository = () => /^repositories \{[^}]*url "(https:[^"]+)"/m.exec(readFileSync(surveysBuild, 'utf8'))[1];

/** Config plugin for what the libraries' own plugins don't add to the Android project. */
module.exports = (config) => {
  const withRepository = withBuildProperties(config, { android: { extraMavenRepos: [surveysRepository()] } });
  return withMainActivity(withRepository, (project) => {
    project.modResults.contents = followEachIntentOnce(project.modResults.contents);
    return project;
  });
};
