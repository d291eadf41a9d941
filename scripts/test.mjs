/*
 * Runs the checks in list order and times each one. The first command that fails passes its name
 * to stop. Packages and Chromium are prepared first, because the later steps depend on them.
 */
import { onlySandbox, prepareChromium, preparePackages, run, stop } from './prepare.mjs';

preparePackages();
prepareChromium();

const steps = [
  ['formatting and lint', 'npm', ['run', 'lint']],
  ['icon font', 'node', ['scripts/icons.mjs', '--check']],
  ['types', 'npm', ['run', 'types']],
  ['unit tests', 'npx', ['jest', '--silent']],
  ['web build', 'node', ['scripts/build.mjs', 'web']],
  ['journeys in the browser', 'npx', ['playwright', 'test']],
  ['Android bundle', 'node', ['scripts/build.mjs', 'android']],
];

for (const [name, command, args] of steps) {
  console.info(`\n— ${name}`);
  const start = Date.now();
  if (!run(command, args, { env: onlySandbox })) stop(`Failed: ${name}.`);
  // 1234 ms is printed as 1.2 s.
  console.info(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
}
console.info('\nAll passed.');
