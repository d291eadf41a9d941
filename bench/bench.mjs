import { readdirSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { Sandbox } from '../sandbox/index.ts';
import { launchOptions } from '../scripts/chromium.mjs';
import { prepareChromium, stop } from '../scripts/prepare.mjs';
import { build } from './build.mjs';
import { pageTools } from './pageTools.mjs';

/**
 * Runs all benchmarks in `bench/measures/`, or only those named: `npm run bench -- projects`. Each file's function receives a new sandbox
 * and the page tools, and returns the rows of its table.
 */

const all = readdirSync(new URL('measures', import.meta.url)).map((file) => file.replace('.mjs', ''));
const named = process.argv.slice(2);
const unknown = named.filter((name) => !all.includes(name));
if (unknown.length > 0) stop(`There is no measure "${unknown[0]}", but: ${all.join(', ')}.`);

prepareChromium();
const dist = build('.', 'web');
const browser = await chromium.launch(launchOptions());

for (const name of named.length > 0 ? named : all) {
  const { default: measure } = await import(`./measures/${name}.mjs`);
  const sandbox = await Sandbox.start({ dist });
  const rows = await measure({ sandbox, dist, ...pageTools(browser, sandbox) });
  await sandbox.stop();
  console.info(`\n${name}`);
  // biome-ignore lint/suspicious/noConsole: the table is the script's output
  console.table(rows);
}
await browser.close();
