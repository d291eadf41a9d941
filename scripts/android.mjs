import { checkConfig, preparePackages, run, stop } from './prepare.mjs';

preparePackages();
checkConfig();
if (!process.env.ANDROID_HOME && !process.env.ANDROID_SDK_ROOT) {
  stop('No Android SDK was found: install it and set ANDROID_HOME to its folder.');
}
run('npx', ['expo', 'run:android']) || process.exit(1);
