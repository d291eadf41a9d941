import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { defineConfig, devices } from '@playwright/test';
import { launchOptions } from './scripts/chromium.mjs';

if (!existsSync(join(process.env.DIST ?? 'dist', 'index.html'))) {
  throw new Error('There is no build to go through: run "npm run build:web" first.');
}

export default defineConfig({
  testDir: 'e2e',
  // Results of tests against another build are saved next to that build.
  outputDir: process.env.DIST ? `${process.env.DIST}-results` : 'test-results',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  reporter: process.env.CI ? 'list' : 'dot',
  // Tests take seconds, but may take much longer on a busy machine.
  timeout: 120_000,
  // In CI, a retry distinguishes a temporary problem of the machine from a bug. The report lists such tests as flaky.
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
