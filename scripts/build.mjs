import { checkConfig, preparePackages, quiet, run, stop } from './prepare.mjs';

const folders = { web: 'dist', android: 'dist/android' };
const platform = process.argv[2];

preparePackages();
checkConfig();
if (!run('npx', ['expo', 'export', '--platform', platform, '--output-dir', folders[platform]], { env: quiet })) {
  stop(`The ${platform} build failed: see the messages above.`);
}
