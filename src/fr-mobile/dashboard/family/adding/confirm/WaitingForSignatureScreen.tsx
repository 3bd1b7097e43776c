import { useEffect } from 'react'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { usePolling } from '@/foundation/usePolling'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import { useFrNavigation } from '../../../../typed'
import { useFlowTitle } from '../AddBeneficiaryWrapper'
import type { Offer } from '../offer'
import { confirmationFor } from '../steps'
import { WithOffer } from '../WithOffer'

/** The signature service tells the server a moment after it has told the member. */
export default function WaitingForSignatureScreen() {
  return <WithOffer>{(offer) => <Waiting {...offer} />}</WithOffer>
}

function Waiting({ policy, isBilled, settings }: Offer) {
  const navigation = useFrNavigation()
  const { type } = useTmpBeneficiary()
  const query = useDirectBillingSettingsQuery(policy.id)
  const contract = isBilled ? settings.directBillingContract : null
  // Without a contract, only the account was signed for.
  const isSigned = !contract || contract.isSigned
  const next = contract ? 'AddBeneficiaryConfirmationUnifiedPayment' : confirmationFor(type)

  usePolling(query, {
    interval: 2000,
    tries: 30,
    enabled: !isSigned,
    // It may learn of it while the member reads on. If not, it adds nobody.
    onGiveUp: () => navigation.replace(next),
  })
  useEffect(() => {
    if (isSigned) navigation.replace(next)
  }, [isSigned, navigation, next])

  return <LoadingScreenContainer title={useFlowTitle()} />
}
