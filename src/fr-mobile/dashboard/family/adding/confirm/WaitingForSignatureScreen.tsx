import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { usePolling } from '@/foundation/usePolling'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { usePayers } from '../../../../policy/usePayers'
import { getPricingDate } from '../../../../pricing/pricingDate'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import type { FrScreen } from '../../../../typed'
import { useFlowTitle } from '../AddBeneficiaryWrapper'
import { confirmationFor } from '../steps'

/** The signature service tells the server a moment after it has told the member. */
export default function WaitingForSignatureScreen({
  navigation,
}: FrScreen<'AddBeneficiaryDirectBillingWaitingHellosign'>) {
  const { type, startDate = null } = useTmpBeneficiary()
  const policy = useUserPolicyQuery(useCurrentUserId()).data
  const payers = usePayers(policy).payersOn(getPricingDate({ startDate, endDate: policy?.endDate ?? null }))
  const settings = useDirectBillingSettingsQuery(policy?.id)
  const contract = payers?.isFamilyBilled ? settings.data?.directBillingContract : null
  // Without a contract, only the account was signed for.
  const isSigned = Boolean(payers && settings.data) && (!contract || contract.isSigned)
  const next = contract ? 'AddBeneficiaryConfirmationUnifiedPayment' : confirmationFor(type)

  usePolling(settings, {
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
