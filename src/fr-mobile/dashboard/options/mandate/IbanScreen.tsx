import { useCurrentUserId } from '@/api-sdk/core'
import { useCurrentBillingIbanQuery } from '@/api-sdk/fr/individual/paymentMethods'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { getHeldOption, getOptionStart } from '../../../policy/policyOptions'
import type { DebitedAccount } from '../../../signing/useMandate'
import type { FrScreen } from '../../../typed'
import { getAddedOption, IbanAction } from '../steps'
import { useFlowTitle } from '../useFlowTitle'
import { useOptionOffer } from '../useOptionOffer'
import { AccountForm } from './AccountForm'
import { usePrepareMandate } from './usePrepareMandate'

export default function SubscribeOptionIban({ navigation, route }: FrScreen<'SubscribeOptionIban'>) {
  const { selectedOptionNumber: optionNumber, action, startDate } = route.params
  const title = useFlowTitle(getAddedOption(route.params))
  const { offer, queries } = useOptionOffer()
  // The form keeps the account that it begins with: one from before a change of bank would be debited.
  const account = useCurrentBillingIbanQuery(useCurrentUserId(), { refetchOnMount: 'always' })
  const prepareMandate = usePrepareMandate()
  if (!offer || account.data === undefined || !account.isFetchedAfterMount)
    return <PendingPage queries={[...queries, account]} title={title} />

  const { policy, settings } = offer
  const heldContractId = action === IbanAction.Modify ? getHeldOption(settings)?.id : undefined
  async function sign(debited: DebitedAccount) {
    // The day may have come since the summary, which then tells the next one and what the option costs from there.
    if (action === IbanAction.Add && startDate < getOptionStart(policy, settings))
      return navigation.popTo('SubscribeOptionSummary', { selectedOptionNumber: optionNumber })
    // A second contract would be made, and debited too.
    if (action === IbanAction.Modify && !heldContractId) throw new Error('The option came without its id')
    const contract = { policyId: policy.id, startDate, optionNumber }
    await prepareMandate({ ...contract, heldContractId, account: debited })
    navigation.navigate('SubscribeOptionSign', { ...route.params, iban: debited.iban })
  }
  return <AccountForm navTitle={title} currentAccount={account.data} onChosen={sign} />
}
