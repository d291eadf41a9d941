import { join } from 'node:path';
import { checkConfig, preparePackages, run, stop } from './prepare.mjs';

preparePackages();
checkConfig();
const sdk = process.env.ANDROID_HOME || process.env.ANDROID_SDK_ROOT;
if (!sdk) stop('No Android SDK was found: install it and set ANDROID_HOME to its folder.');

// `run:android` doesn't apply changed settings to an existing native project.
run('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install']) || process.exit(1);
// Lets a phone connected by USB reach the sandbox at its own `localhost`. Emulators have an address for this machine.
run(join(sdk, 'platform-tools', 'adb'), ['-d', 'reverse', 'tcp:4010', 'tcp:4010'], { stdio: 'ignore' });
run('npx', ['expo', 'run:android']) || process.exit(1);
