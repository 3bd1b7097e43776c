import { useEffect } from 'react'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { usePolling } from '@/foundation/usePolling'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useTmpBeneficiary } from '../../../../store/tmpBeneficiary'
import type { FrScreen } from '../../../../typed'
import { useFlowTitle } from '../AddBeneficiaryWrapper'
import { confirmationFor } from '../steps'
import { usePolicyId } from '../useFamily'

/** The signature service tells the server a moment after it has told the member. */
export default function WaitingForSignatureScreen({
  navigation,
}: FrScreen<'AddBeneficiaryDirectBillingWaitingHellosign'>) {
  const { type } = useTmpBeneficiary()
  const settings = useDirectBillingSettingsQuery(usePolicyId())
  const isSigned = Boolean(settings.data?.directBillingContract?.isSigned)

  usePolling(settings, {
    interval: 2000,
    tries: 30,
    enabled: !isSigned,
    onGiveUp: () => navigation.replace('AddBeneficiaryError'),
  })
  useEffect(() => {
    if (isSigned) navigation.replace(confirmationFor(type))
  }, [isSigned, navigation, type])

  return <LoadingScreenContainer title={useFlowTitle()} />
}
