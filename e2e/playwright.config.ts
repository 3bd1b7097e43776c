import { defineConfig } from '@playwright/test'
import { PHONE } from './harness/App'

// A journey is over before it has paid to compile code in advance, to optimise it, or to tidy the memory often.
const SHORT_LIVED =
  '--js-flags=--max-lazy,--no-maglev,--no-turbofan,--min-semi-space-size=32,--max-semi-space-size=32'

export default defineConfig({
  testMatch: '*.journey.ts',
  globalSetup: './harness/startServer.ts',
  outputDir: `../.cache/journeys/${process.env.JOURNEY_RUN ?? 'all'}`,
  reporter: 'list',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: 0,
  timeout: 120_000,
  expect: { timeout: 30_000 },
  use: {
    launchOptions: { executablePath: process.env.CHROMIUM_PATH, args: ['--disable-gpu', SHORT_LIVED] },
    // Without a graphics card the endless gradients take a whole core. Journeys about motion switch it on.
    contextOptions: { reducedMotion: 'reduce' },
    viewport: PHONE,
    actionTimeout: 30_000,
    locale: 'en-US',
    screenshot: 'only-on-failure',
  },
})
