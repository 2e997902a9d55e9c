/*
 * Configures the browser tests in e2e for a phone-sized touch screen in Chinese, with up to four
 * workers at a time. The build script runs once before them, and fake media devices spare the
 * tests a real camera and microphone.
 */
import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser.mjs';
import './scripts/clock';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/build.mjs',
  fullyParallel: true,
  workers: 4,
  forbidOnly: Boolean(process.env.CI),
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [['list'], ['json', { outputFile: 'node_modules/.cache/playwright-result.json' }]],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'zh-CN',
    // Screens then change at once.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--use-fake-ui-for-media-stream', '--use-fake-device-for-media-stream'],
    },
  },
});
