import { Screen } from '@/design-system'
import { SepaDocumentSigner } from '../../../signing/SepaDocumentSigner'
import { useTrackSigningTime } from '../../../signing/useTrackSigningTime'
import type { FrScreen } from '../../../typed'
import { useUnpaidLeave } from './context'

export default function SignSepaScreen({ navigation }: FrScreen<'UnpaidLeaveSignSepa'>) {
  const { remember } = useUnpaidLeave()
  useTrackSigningTime('unpaid_leave')

  function showWait() {
    remember({ hasSigned: true })
    navigation.replace('UnpaidLeaveWaitingHellosign')
  }
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <SepaDocumentSigner handleSuccess={showWait} handleCancel={() => navigation.goBack()} />
    </Screen.Container>
  )
}
