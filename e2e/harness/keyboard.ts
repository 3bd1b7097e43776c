import type { Locator } from '@playwright/test'

const MOST_STOPS = 30

/** Walks to an element with the Tab key alone, and fails when that never reaches it. */
export async function tabTo(target: Locator) {
  await target.waitFor()
  for (let stop = 0; stop < MOST_STOPS; stop++) {
    if (await target.evaluate((element) => element === document.activeElement)) return
    await target.page().keyboard.press('Tab')
  }
  throw new Error(`The Tab key doesn’t reach ${target}`)
}

export async function pressByKeyboard(target: Locator) {
  await tabTo(target)
  await target.page().keyboard.press('Enter')
}
