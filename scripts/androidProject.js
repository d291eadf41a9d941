const { readFileSync } = require('node:fs');
const { withMainActivity } = require('expo/config-plugins');
const { withBuildProperties } = require('expo-build-properties');

const creation = 'super.onCreate(null)';

/**
 * Android ends an app that rests for long, and opens it anew with the intent that launched it first: the cleaner would be
 * led once more to the link or push message of hours ago, and the link that was tapped just now would be lost.
 */
const forgetOldIntent = `if (savedInstanceState != null || (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }
    ${creation}`;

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

/** The surveys' library lies in a repository of its own, which the whole project has to know. */
const surveysRepository = () => /^repositories \{[^}]*url "(https:[^"]+)"/m.exec(readFileSync(surveysBuild, 'utf8'))[1];

/** What the Android project needs beyond what the libraries add to it. */
module.exports = (config) => {
  const withRepository = withBuildProperties(config, { android: { extraMavenRepos: [surveysRepository()] } });
  return withMainActivity(withRepository, (project) => {
    project.modResults.contents = followEachIntentOnce(project.modResults.contents);
    return project;
  });
};
