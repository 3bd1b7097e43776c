import type { Page } from '@playwright/test'
import type { Intent } from '../../local-server/outside/cardService'

const sheet = (page: Page) => page.getByRole('dialog', { name: /^Kivo( ·|$)/ })

/** The browser's payment sheet, in any language. */
export const paymentSheet = (page: Page) => ({
  dialog: sheet(page),
  validCard: sheet(page).getByRole('button').nth(0),
  secureCard: sheet(page).getByRole('button').nth(1),
  declinedCard: sheet(page).getByRole('button').nth(2),
  close: sheet(page).getByRole('button').nth(3),
})

/** The bank's page above the app. */
export function bank(page: Page) {
  const frame = page.frameLocator('dialog iframe')
  return {
    pay: frame.getByRole('button', { name: 'Pay' }),
    refuse: frame.getByRole('button', { name: 'Refuse' }),
    close: page.locator('dialog:has(iframe) button'),
    /** Ends the app. The page's own "Pay" and "Refuse" then start it anew, by the return link. */
    leaveApp: frame.getByRole('link', { name: 'bank’s app' }),
  }
}

export const paymentIntents = async (page: Page): Promise<Intent[]> =>
  (await page.request.get('/local/payments')).json()

/** Makes the bank take its time over each payment, until `decidePayment`. */
export const slowBank = (page: Page, isSlow: boolean) =>
  page.request.post('/local/payments/slow', { data: { isSlow }, failOnStatusCode: true })

export async function decidePayment(page: Page, isAccepted: boolean) {
  const intent = (await paymentIntents(page)).find(({ status }) => status === 'processing')
  await page.request.post(`/local/payments/${intent?.id}/decide`, {
    data: { isAccepted },
    failOnStatusCode: true,
  })
}
