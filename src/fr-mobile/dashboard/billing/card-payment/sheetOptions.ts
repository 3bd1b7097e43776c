import { setting } from '@/platform/settings'
import { FR_URL_SCHEME } from '@/shared/common-mobile/deep-links/supportedDeeplinks'
import { BANK_RETURN_PATH } from './feature'

/**
 * The card service's account, and the link by which a bank's page returns to the app.
 * `CardPaymentGate` shows no button until the account's key is there.
 */
export const sheetOptions = (publishableKey: string | null | undefined) => ({
  account: {
    publishableKey: publishableKey ?? '',
    merchantIdentifier: setting('MERCHANT_IDENTIFIER'),
    urlScheme: FR_URL_SCHEME,
  },
  returnURL: FR_URL_SCHEME + BANK_RETURN_PATH,
})
