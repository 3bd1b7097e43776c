import { showToast } from '@/design-system'
import { useUpdatePreviousScreens } from '@/shared/common-mobile/navigation/useUpdatePreviousScreens'
import { useT, type FrScreen } from '../../../typed'
import { useUnpaidLeave } from './context'
import { WaitingHellosign } from './WaitingHellosign'

export default function WaitingHellosignScreen({ navigation }: FrScreen<'UnpaidLeaveWaitingHellosign'>) {
  const t = useT()
  const { employmentId } = useUnpaidLeave()
  // The mandate is signed for one account, so going back leads to no choice of another.
  useUpdatePreviousScreens({ removeRoutesMatching: ({ name }) => name === 'UnpaidLeaveBillingIban' })

  function leave() {
    showToast({ message: t('app:unpaidLeave.done') })
    navigation.navigate('HealthTab')
  }
  return <WaitingHellosign employmentId={employmentId} onSuccess={leave} />
}
