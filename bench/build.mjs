import { readdirSync, rmSync, statSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { onlySandbox, run, stop } from '../scripts/prepare.mjs';

/** Builds the app in `folder`. Returns the output folder. */
export function build(folder, platform) {
  const target = resolve('node_modules/.cache/bench', folder === '.' ? 'app' : folder, platform);
  rmSync(target, { recursive: true, force: true });
  // Windows would split the absolute path at spaces.
  const args = ['expo', 'export', '--platform', platform, '--output-dir', relative(folder, target)];
  if (!run('npx', args, { cwd: folder, env: onlySandbox, stdio: 'ignore' })) stop(`The ${platform} build of "${folder}" failed.`);
  return target;
}

/** Returns the total size in KB of the files with this ending. */
export function sizeOf(folder, ending) {
  const files = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith(ending));
  return Math.round(files.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0) / 1024);
}
