import { readdirSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { Sandbox } from '../sandbox/index.ts';
import { launchOptions } from '../scripts/chromium.mjs';
import { checkConfig, prepareChromium, preparePackages, quiet, run, stop } from '../scripts/prepare.mjs';
import { measureProjects } from './projects.mjs';

/** Compares the app with a bare one made of the same tools: how soon its first screen can be used, and what it weighs. */

const rounds = Number(process.env.ROUNDS ?? 5);
const slowdown = 4;
const out = join(tmpdir(), 'zelmo-bench');

preparePackages();
checkConfig();
prepareChromium();

const apps = [
  { name: 'app', folder: '.', ready: '[data-testid="language-button-en"]' },
  { name: 'bare', folder: 'bench/bare', ready: '[data-testid="ready"]' },
];

for (const app of apps) {
  for (const platform of ['web', 'android']) {
    const target = join(out, app.name, platform);
    rmSync(target, { recursive: true, force: true });
    const args = ['expo', 'export', '--platform', platform, '--output-dir', target];
    if (!run('npx', args, { cwd: app.folder, env: quiet, stdio: 'ignore' })) stop(`The ${platform} build of "${app.name}" failed.`);
  }
  app.scripts = sizeOf(join(out, app.name, 'web'), '.js');
  app.bundle = sizeOf(join(out, app.name, 'android'), '.hbc');
  app.samples = [];
}

const [sandbox, bareServer] = await Promise.all(apps.map(({ name }) => Sandbox.start({ dist: join(out, name, 'web') })));
const urls = { app: sandbox.url, bare: bareServer.url };

const browser = await chromium.launch(launchOptions());
for (let round = 0; round < rounds; round += 1) {
  for (const app of apps) app.samples.push(await open(urls[app.name], app.ready));
}
const projects = await measureProjects(browser, sandbox, { rounds, slowdown });
await browser.close();
await sandbox.stop();
await bareServer.stop();

const [app, bare] = apps.map(({ samples, scripts, bundle }) => ({
  'first screen usable, ms': median(samples.map(({ ready }) => ready)),
  'memory, MB': median(samples.map(({ memory }) => memory)),
  'scripts, KB': scripts,
  'Android bundle, KB': bundle,
}));
const rows = Object.keys(app).map((name) => [
  name,
  { app: app[name], bare: bare[name], ratio: Number((app[name] / bare[name]).toFixed(2)) },
]);
console.info(`Medians of ${rounds} starts with the processor slowed ${slowdown} times:`);
// biome-ignore lint/suspicious/noConsole: the result is a table
console.table(Object.fromEntries(rows));
console.info('The list of accepted projects:');
// biome-ignore lint/suspicious/noConsole: so is this
console.table(projects);

/** Opens a page afresh and tells when its first screen could be used, by the page's own clock. */
async function open(url, selector) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await devtools.send('Performance.enable');
  await page.addInitScript((ready) => {
    const look = () => {
      const isCovered = document.getElementById('splash') !== null;
      if (document.querySelector(ready) && !isCovered) requestAnimationFrame(() => Object.assign(window, { readyAt: performance.now() }));
      else requestAnimationFrame(look);
    };
    look();
  }, selector);
  await page.goto(url);
  const ready = await (await page.waitForFunction(() => window.readyAt, undefined, { timeout: 60_000 })).jsonValue();
  const { metrics } = await devtools.send('Performance.getMetrics');
  const heap = metrics.find(({ name }) => name === 'JSHeapUsedSize').value;
  await context.close();
  return { ready: Math.round(ready), memory: Math.round(heap / 1e5) / 10 };
}

function median(values) {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
}

function sizeOf(folder, ending) {
  const files = readdirSync(folder, { recursive: true }).filter((file) => file.endsWith(ending));
  return Math.round(files.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0) / 1024);
}
