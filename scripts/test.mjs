import { checkConfig, prepareChromium, preparePackages, quiet, run, stop } from './prepare.mjs';

preparePackages();
checkConfig();
prepareChromium();

const steps = [
  ['formatting and lint', 'npx', ['biome', 'ci', '.']],
  ['icon font', 'node', ['scripts/icons.mjs', '--check']],
  ['types', 'npx', ['tsc', '--noEmit']],
  ['unit tests', 'npx', ['jest']],
  ['web build', 'node', ['scripts/build.mjs', 'web']],
  ['journeys in the browser', 'npx', ['playwright', 'test']],
  ['Android bundle', 'node', ['scripts/build.mjs', 'android']],
];

for (const [name, command, args] of steps) {
  console.info(`\n— ${name}`);
  const start = Date.now();
  if (!run(command, args, { env: quiet })) stop(`Failed: ${name}.`);
  console.info(`  ${((Date.now() - start) / 1000).toFixed(1)} s`);
}
console.info('\nAll passed.');
