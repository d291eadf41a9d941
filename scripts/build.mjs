import { checkConfig, preparePackages, quiet, run, stop } from './prepare.mjs';

const folders = { web: 'dist', android: 'dist/android' };
const platform = process.argv[2];

/** Web builds lack this token: it gives access to all support conversations, and anybody can read the scripts of a web page. */
const env = platform === 'web' ? { ...quiet, INTERCOM_ACCESS_TOKEN: '' } : quiet;

preparePackages();
checkConfig();
if (!run('npx', ['expo', 'export', '--platform', platform, '--output-dir', folders[platform]], { env })) {
  stop(`The ${platform} build failed: see the messages above.`);
}
