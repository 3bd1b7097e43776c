import { useCurrentUserId } from '@/api-sdk/core'
import { useStripeClaimsPublicKeyQuery } from '@/api-sdk/fr/individual/overpayments'
import { useFrNavigation } from '../../../typed'
import { sheetOptions } from '../card-payment/sheetOptions'

/** For the card sheet of the claims account. `OverpaymentStripeProvider` shows no button until its key is there. */
export function useClaimsSheetOptions() {
  const navigation = useFrNavigation()
  const key = useStripeClaimsPublicKeyQuery(useCurrentUserId()).data?.stripePublicApiKey
  return { ...sheetOptions(key ?? ''), isWanted: () => navigation.isFocused() }
}
