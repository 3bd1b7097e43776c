import { Screen } from '@/design-system'
import { SepaDocumentSigner } from '../../../signing/SepaDocumentSigner'
import { useTrackSigningTime } from '../../../signing/useTrackSigningTime'
import { useTypedDispatch } from '../../../store/hooks'
import { setSignedLeave } from '../../../store/slices'
import type { FrScreen } from '../../../typed'
import { useUnpaidLeave } from './context'

export default function SignSepaScreen({ navigation }: FrScreen<'UnpaidLeaveSignSepa'>) {
  const dispatch = useTypedDispatch()
  const { employmentId } = useUnpaidLeave()
  useTrackSigningTime('unpaid_leave')

  function showWait() {
    dispatch(setSignedLeave({ employmentId: String(employmentId), time: Date.now() }))
    navigation.replace('UnpaidLeaveWaitingHellosign')
  }
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <SepaDocumentSigner handleSuccess={showWait} handleCancel={() => navigation.goBack()} />
    </Screen.Container>
  )
}
