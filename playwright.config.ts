import { chromium, defineConfig } from '@playwright/test';
import { clockAhead, putClockAhead } from './e2e/clock';

if (clockAhead) {
  putClockAhead(clockAhead);
}

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.journey.ts',
  fullyParallel: true,
  workers: 4,
  timeout: 120_000,
  expect: { timeout: 10_000 },
  outputDir: 'dist/journeys',
  reporter: process.env.REPORT ? [['list'], ['json', { outputFile: process.env.REPORT }]] : 'list',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    hasTouch: true,
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
    launchOptions: {
      // Otherwise the one that Playwright has downloaded.
      executablePath: process.env.CHROMIUM_PATH || chromium.executablePath(),
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        '--no-first-run',
      ],
    },
  },
});
