import type { Page } from '@playwright/test'

/** A film plays on until the next press, which comes late on a busy machine. From now on it hardly moves. */
export const slowFilm = (page: Page) =>
  page.locator('video').evaluate((video: HTMLVideoElement) => void (video.playbackRate = 0.1))
