/*
 * Gives locators for the buttons in the embedded signing page, and reads the signatures from the
 * local server.
 */
import type { Page } from '@playwright/test'
import type { Signature } from '../../local-server/outside/signatureService'

/** The signing page inside the app. */
export function signingPage(page: Page) {
  // Resolved anew at each action, so the iframe needn't exist yet when this is called.
  const frame = page.frameLocator('iframe[src*="/document-signing/"]')
  return {
    sign: frame.getByRole('button', { name: 'Sign' }),
    cancel: frame.getByRole('button', { name: 'Cancel' }),
  }
}

export const signatures = async (page: Page): Promise<Signature[]> =>
  (await page.request.get('/local/signatures')).json()
