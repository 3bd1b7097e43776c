import type { DebitedAccount } from '../../../signing/useMandate'
import type { FrScreen } from '../../../typed'
import { BillingIban } from './BillingIban'
import { useUnpaidLeave } from './context'

export default function BillingIbanScreen({ navigation }: FrScreen<'UnpaidLeaveBillingIban'>) {
  const { employmentId, setAccount } = useUnpaidLeave()

  function moveOn(account: DebitedAccount) {
    setAccount(account)
    navigation.navigate('UnpaidLeaveSummary')
  }
  return <BillingIban employmentId={employmentId} onSubmit={moveOn} />
}
