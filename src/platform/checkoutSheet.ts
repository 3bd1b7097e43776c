import type { CheckoutCompletedEvent, CheckoutException } from '@shopify/checkout-sheet-kit'

export interface CheckoutHandlers {
  /** The order is paid. The sheet stays open on the storefront's thanks until the member closes it. */
  onCompleted(orderId: string): void
  onClosed(): void
  onError(message: string): void
}

/** The storefront's own page for paying a cart, over the app. */
export interface CheckoutSheet {
  present(checkoutUrl: string, handlers: CheckoutHandlers): Promise<void>
}

const WHITE = '#ffffff'
const ACTION = '#5c59f3'
const GREY = '#282830'

export const checkoutSheet: CheckoutSheet = {
  async present(checkoutUrl, { onCompleted, onClosed, onError }) {
    const { ColorScheme, ShopifyCheckoutSheet } = await import('@shopify/checkout-sheet-kit')
    const sheet = new ShopifyCheckoutSheet(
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
    // The kit's events are those of any sheet, so they are heard only while this one is open.
    const listeners = [
      sheet.addEventListener('completed', ({ orderDetails }: CheckoutCompletedEvent) =>
        onCompleted(orderDetails.id),
      ),
      sheet.addEventListener('error', ({ message }: CheckoutException) => {
        stop()
        onError(message ?? 'The checkout failed')
      }),
      sheet.addEventListener('close', () => {
        stop()
        onClosed()
      }),
    ]
    const stop = () => listeners.forEach((listener) => listener?.remove())
    sheet.present(checkoutUrl)
  },
}
