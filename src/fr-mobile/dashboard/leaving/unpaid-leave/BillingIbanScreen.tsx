import type { DebitedAccount } from '../../../signing/useMandate'
import type { FrScreen } from '../../../typed'
import { BillingIban } from './BillingIban'
import { useUnpaidLeave } from './context'

export default function BillingIbanScreen({ navigation }: FrScreen<'UnpaidLeaveBillingIban'>) {
  const { employmentId, remember } = useUnpaidLeave()

  function moveOn(account: DebitedAccount) {
    remember({ account })
    navigation.navigate('UnpaidLeaveSummary')
  }
  return <BillingIban employmentId={employmentId} onSubmit={moveOn} />
}
