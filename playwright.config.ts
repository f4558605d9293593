import { existsSync } from 'node:fs';
import path from 'node:path';

import { defineConfig } from '@playwright/test';

// The stand-in servers run in the tests' own process, and in the riders' time.
process.env.TZ = 'Asia/Shanghai';

// The shell has no window of its own to start for each flow, which saves a third of the work.
const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];
const searched: string = process.env.PATH ?? '';
const folders = searched.split(path.delimiter);
const installed = names.flatMap((name) => folders.map((folder) => path.join(folder, name)));

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A flow that passes only the second time is listed as flaky at the end: a defect to mend.
  retries: 1,
  reporter: 'list',
  // A busy machine is slow, not wrong.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  use: {
    // A name that no button has is told at once, and not when the whole flow runs out of time.
    actionTimeout: 20_000,
    browserName: 'chromium',
    launchOptions: { executablePath: process.env.CHROMIUM ?? installed.find(existsSync) },
    viewport: { width: 375, height: 667 },
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    permissions: ['geolocation'],
    geolocation: { latitude: 30, longitude: 120 },
    screenshot: 'only-on-failure',
    trace: 'on-first-retry',
  },
});
