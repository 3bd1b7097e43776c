import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { useFrConfig } from '../../../config'
import type { FrScreen } from '../../../typed'
import { PendingPage } from '../../claims/error-screen/PendingPage'
import { getHeldOption } from '../choices'
import { getAddedOption, IbanAction } from '../steps'
import { useFlowTitle } from '../useFlowTitle'
import { useOptionOffer } from '../useOptionOffer'
import { AccountForm } from './AccountForm'
import { useCreateOptionContractAndSignDocumentMutation } from './useCreateOptionContractAndSignDocumentMutation'

export default function SubscribeOptionIban({ navigation, route }: FrScreen<'SubscribeOptionIban'>) {
  const { selectedOptionNumber: optionNumber, action, startDate } = route.params
  const title = useFlowTitle(getAddedOption(route.params))
  const signerId = useCurrentUserId()
  const { HELLOSIGN_CLIENT_ID: hellosignClient } = useFrConfig()
  const { offer, queries } = useOptionOffer()
  const account = useCurrentBillingIbanQuery(signerId)
  const prepareMandate = useCreateOptionContractAndSignDocumentMutation()
  if (!signerId || !offer || account.data === undefined)
    return <PendingPage queries={[...queries, account]} title={title} />

  const { policy, settings } = offer
  const policyOptionContractId = action === IbanAction.Modify ? getHeldOption(settings)?.id : undefined
  async function sign(ibanId: Id, owner: Id) {
    const contract = { policyId: policy.id, startDate, optionNumber, policyOptionContractId }
    await prepareMandate.mutateAsync({ ...contract, ibanId, signerId: owner, hellosignClient })
    if (navigation.isFocused()) navigation.navigate('SubscribeOptionSign', route.params)
  }
  return (
    <AccountForm
      navTitle={title}
      currentAccount={account.data}
      onChosen={(ibanId) => sign(ibanId, signerId)}
    />
  )
}
