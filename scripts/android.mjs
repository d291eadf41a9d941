import { join } from 'node:path';
import { checkConfig, preparePackages, run, stop } from './prepare.mjs';

preparePackages();
checkConfig();
const sdk = process.env.ANDROID_HOME || process.env.ANDROID_SDK_ROOT;
if (!sdk) stop('No Android SDK was found: install it and set ANDROID_HOME to its folder.');

// The project of an earlier run doesn't know what has changed in the settings since.
run('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install']) || process.exit(1);
// To a phone on the cable the sandbox is on the phone itself; an emulator has an address for this machine.
run(join(sdk, 'platform-tools', 'adb'), ['-d', 'reverse', 'tcp:4010', 'tcp:4010'], { stdio: 'ignore' });
run('npx', ['expo', 'run:android']) || process.exit(1);
