import { showToast } from '@/design-system'
import { useT, type FrScreen } from '../../../typed'
import { useUnpaidLeave } from './context'
import { WaitingHellosign } from './WaitingHellosign'

export default function WaitingHellosignScreen({ navigation }: FrScreen<'UnpaidLeaveWaitingHellosign'>) {
  const t = useT()
  const { employmentId } = useUnpaidLeave()

  function leave() {
    showToast({ message: t('app:unpaidLeave.done') })
    navigation.navigate('HealthTab')
  }
  return <WaitingHellosign employmentId={employmentId} onSuccess={leave} />
}
