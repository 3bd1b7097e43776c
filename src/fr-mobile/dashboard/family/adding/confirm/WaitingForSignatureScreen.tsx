import { useEffect } from 'react'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { useUnpaidLeaveSettingsFromPolicyQuery } from '@/api-sdk/fr/individual/unpaidLeave'
import { usePolling } from '@/foundation/usePolling'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import type { FrScreen } from '../../../../typed'
import { useFlowTitle } from '../AddBeneficiaryWrapper'
import { confirmationFor, contractToSign } from '../steps'
import { usePolicyId } from '../useFamily'

/** The signature service tells the server a moment after it has told the member. */
export default function WaitingForSignatureScreen({
  navigation,
}: FrScreen<'AddBeneficiaryDirectBillingWaitingHellosign'>) {
  const { type } = useTmpBeneficiary()
  const policyId = usePolicyId()
  const settings = useDirectBillingSettingsQuery(policyId)
  const leave = useUnpaidLeaveSettingsFromPolicyQuery(policyId)
  // Should the leave stay unknown, the next page still asks for the signature.
  const contract = settings.data && contractToSign(settings.data, leave.data?.isCovered ?? false)
  // Without a contract, only the account was signed for.
  const isSigned = settings.data && !leave.isPending && (!contract || contract.isSigned)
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
