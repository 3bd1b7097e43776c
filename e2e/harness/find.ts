// A string matches any part of a name, unless `exact` is set. Of several matches the last one is taken:
// a sheet or a dialog stands after the screen that it covers.
import { expect, type Locator, type Page } from '@playwright/test'

type Name = string | RegExp

const untilReady = (target: Locator) => expect(target).not.toHaveAttribute('aria-busy', 'true')

/**
 * A busy button ignores a press but isn't disabled, so Playwright wouldn't wait for it: its `click` and `dblclick` do.
 * To press it while it is busy, pass `force`.
 */
export function button(page: Page, name: Name, { exact = false } = {}) {
  const found = page.getByRole('button', { name, exact }).last()
  const click = found.click.bind(found)
  const dblclick = found.dblclick.bind(found)
  found.click = async (options) => {
    if (!options?.force) await untilReady(found)
    await click(options)
  }
  found.dblclick = async (options) => {
    if (!options?.force) await untilReady(found)
    await dblclick(options)
  }
  return found
}

/** Two presses before the next render, for which a double click is too slow. */
export async function pressTwice(target: Locator) {
  await expect(target).toBeEnabled()
  await untilReady(target)
  await target.evaluate((element: HTMLElement) => [element.click(), element.click()])
}

export const heading = (page: Page, name: Name, options: { level?: number; exact?: boolean } = {}) =>
  page.getByRole('heading', { name, ...options }).last()

/** Every text that matches and can be seen, so that a journey can count them. */
export const shown = (page: Page, text: Name, { exact = false } = {}) =>
  page.getByText(text, { exact }).filter({ visible: true })

/** The arrow or the cross of the topmost screen, in any language. */
export const backButton = (page: Page) => page.getByRole('button').and(page.getByTestId('back_button')).last()

export const goBack = (page: Page) => backButton(page).click()
