import type { CheckoutCompletedEvent, CheckoutException } from '@shopify/checkout-sheet-kit'
import { lockGate } from './lockGate'

/** The storefront's own page for paying a cart, over the app. */
export interface CheckoutSheet {
  /**
   * Resolves when the sheet has closed, with what went wrong if it closed by itself. `onPaid` comes while it still shows
   * the storefront's thanks. A page that had to recover from an error may not know the order's id.
   * After a sign-out nothing is told any more.
   */
  present(checkoutUrl: string, onPaid: (orderId: string | undefined) => void): Promise<{ error?: string }>
}

const WHITE = '#ffffff'
const ACTION = '#5c59f3'
const GREY = '#282830'

async function createSheet() {
  const { ColorScheme, ShopifyCheckoutSheet } = await import('@shopify/checkout-sheet-kit')
  return new ShopifyCheckoutSheet(
    {
      colorScheme: ColorScheme.light,
      colors: {
        ios: { backgroundColor: WHITE, tintColor: ACTION },
        android: {
          backgroundColor: WHITE,
          progressIndicator: ACTION,
          headerBackgroundColor: WHITE,
          headerTextColor: GREY,
        },
      },
    },
    // The storefront never needs to know where the member is.
    { handleGeolocationRequests: false },
  )
}

let abandon = () => {}

/** For a sign-out. */
export const closeCheckoutSheet = () => abandon()

export const checkoutSheet: CheckoutSheet = {
  async present(checkoutUrl, onPaid) {
    const sheet = await createSheet()
    await lockGate.opened()
    return new Promise((resolve) => {
      let hasRecovered = false
      // The kit's events are those of any sheet, so they are heard only while this one is open.
      const listeners = [
        sheet.addEventListener('completed', ({ orderDetails }: CheckoutCompletedEvent) =>
          onPaid(orderDetails.id || undefined),
        ),
        sheet.addEventListener('error', ({ message, recoverable }: CheckoutException) => {
          // The kit then tries once more in a simpler page, in which the member can still pay.
          if (recoverable && !hasRecovered) {
            hasRecovered = true
            return
          }
          end({ error: message ?? 'The checkout failed' })
          sheet.dismiss()
        }),
        sheet.addEventListener('close', () => end({})),
      ]
      const stopListening = () => listeners.forEach((listener) => listener?.remove())
      function end(outcome: { error?: string }) {
        stopListening()
        resolve(outcome)
      }
      abandon = () => {
        stopListening()
        sheet.dismiss()
        // The kit keeps the page for a while, in case it is opened again.
        sheet.invalidate()
      }
      sheet.present(checkoutUrl)
    })
  },
}
