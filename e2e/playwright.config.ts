import { defineConfig } from '@playwright/test'
import { PHONE } from './harness/App'

// Several runs can share the dev server, so each keeps its pictures apart.
const isOnDevServer = Boolean(process.env.JOURNEY_ON_METRO)

export default defineConfig({
  testMatch: '*.journey.ts',
  globalSetup: './harness/startServer.ts',
  outputDir: `../.cache/journeys/${(process.env.JOURNEY_RUN ??= isOnDevServer ? `dev-${process.pid}` : 'build')}`,
  reporter: 'list',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: 0,
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    launchOptions: { executablePath: process.env.CHROMIUM_PATH },
    viewport: PHONE,
    actionTimeout: 20_000,
    locale: 'en-US',
    screenshot: 'only-on-failure',
  },
})
