import { defineConfig } from '@playwright/test';

import { findChromium } from './scripts/findChromium.mjs';

/** Journeys through the running app, on a phone's window. `e2e/sandbox.ts` starts what they run against. */
export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  outputDir: 'test-results',
  // Long enough for a machine under load: only what hangs waits for them.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  forbidOnly: Boolean(process.env.CI),
  fullyParallel: true,
  workers: 4,
  // A busy machine can be slower than a journey waits. What passes then is reported as flaky.
  retries: 1,
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-IN',
    timezoneId: 'Asia/Kolkata',
    actionTimeout: 45_000,
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      // Names of files with an "Å" in them are only read where the locale knows such letters.
      env: { ...process.env, LC_ALL: 'C.UTF-8' },
    },
  },
});
