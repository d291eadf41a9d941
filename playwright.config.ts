import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { defineConfig, devices } from '@playwright/test';
import { launchOptions } from './scripts/chromium.mjs';

if (!existsSync(join(process.env.DIST ?? 'dist', 'index.html'))) {
  throw new Error('There is no build to go through: run "npm run build:web" first.');
}

export default defineConfig({
  testDir: 'e2e',
  // Journeys through another build keep their results beside it.
  outputDir: process.env.DIST ? `${process.env.DIST}-results` : 'test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: process.env.CI ? 'list' : 'dot',
  // A journey takes seconds; on a busy machine it may take its time.
  timeout: 120_000,
  // Where a failure stops a change from landing, a second try tells a hiccup of the machine from a fault. It is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  expect: { timeout: 15_000 },
  use: {
    ...devices['Pixel 7'],
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 1,
    trace: { mode: 'retain-on-failure', screenshots: false },
    launchOptions: launchOptions(),
  },
});
