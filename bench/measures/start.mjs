import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Sandbox } from '../../sandbox/index.ts';
import { build, sizeOf } from '../build.mjs';

/** Compares the app with a minimal one built from the same libraries: time until the first screen is usable, memory and size. */
export default async function start({ sandbox, dist, medians, openPage }) {
  const bareDist = build('bench/bare', 'web');
  const bareServer = await Sandbox.start({ dist: bareDist });
  const { appReady, appMemory, bareReady, bareMemory } = await medians(async () => {
    const app = await openAndWait(openPage, sandbox.url, '[data-testid="language-button-en"]');
    const bare = await openAndWait(openPage, bareServer.url, '[data-testid="ready"]');
    return { appReady: app.ready, appMemory: app.memory, bareReady: bare.ready, bareMemory: bare.memory };
  });
  await bareServer.stop();
  const { german, english } = await medians(async () => {
    const openLogIn = (locale) =>
      openAndWait(openPage, sandbox.url, '[data-testid="login-email-input"]', {
        'secure:email': 'cleaner@example.com',
        'brindlecove:locale': locale,
      });
    return { german: (await openLogIn('de')).ready, english: (await openLogIn('en')).ready };
  });

  const row = (app, bare) => ({ app, bare, ratio: Number((app / bare).toFixed(2)) });
  return {
    'first screen usable, ms': row(appReady, bareReady),
    'memory, MB': row(appMemory, bareMemory),
    'first script, KB': row(firstScript(dist), firstScript(bareDist)),
    'scripts, KB': row(sizeOf(dist, '.js'), sizeOf(bareDist, '.js')),
    'Android bundle, KB': row(sizeOf(build('.', 'android'), '.hbc'), sizeOf(build('bench/bare', 'android'), '.hbc')),
    'log-in in German, ms': { german, english, ratio: Number((german / english).toFixed(2)) },
  };
}

/** Returns the ms from the navigation's start until nothing covers the first screen, and the memory in MB. */
async function openAndWait(openPage, url, selector, stored = {}) {
  const page = await openPage(url, async (fresh) => {
    await fresh.addInitScript((values) => Object.assign(localStorage, values), stored);
    await fresh.addInitScript(watchFor, selector);
  });
  const ready = await (await page.waitForFunction(() => window.readyAt, undefined, { timeout: 60_000 })).jsonValue();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  const { metrics } = await devtools.send('Performance.getMetrics');
  const heap = metrics.find(({ name }) => name === 'JSHeapUsedSize').value;
  await page.context().close();
  return { ready: Math.round(ready), memory: Math.round(heap / 1e5) / 10 };
}

function watchFor(ready) {
  const look = () => {
    const isCovered = document.getElementById('splash') !== null;
    if (document.querySelector(ready) && !isCovered) requestAnimationFrame(() => Object.assign(window, { readyAt: performance.now() }));
    else requestAnimationFrame(look);
  };
  look();
}

/** Returns the size in KB of all scripts that the page loads before it can show anything. */
function firstScript(web) {
  const page = readFileSync(join(web, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script[^>]* src="([^"]+)"/g)].map(([, src]) => readFileSync(join(web, src)).length);
  return Math.round(scripts.reduce((sum, size) => sum + size, 0) / 1024);
}
