import { useCurrentUserId } from '@/api-sdk/core'
import { useStripeClaimsPublicKeyQuery } from '@/api-sdk/fr/individual/overpayments'
import { sheetOptions } from '../card-payment/sheetOptions'

/** For the card sheet of the claims account. */
export const useClaimsSheetOptions = () =>
  sheetOptions(useStripeClaimsPublicKeyQuery(useCurrentUserId()).data?.stripePublicApiKey)
