import { Screen } from '@/design-system'
import { SepaDocumentSigner } from '../../../signing/SepaDocumentSigner'
import { useTrackSigningTime } from '../../../signing/useTrackSigningTime'
import type { FrScreen } from '../../../typed'

export default function SignSepaScreen({ navigation }: FrScreen<'UnpaidLeaveSignSepa'>) {
  useTrackSigningTime('unpaid_leave')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <SepaDocumentSigner
        handleSuccess={() => navigation.replace('UnpaidLeaveWaitingHellosign')}
        handleCancel={() => navigation.goBack()}
      />
    </Screen.Container>
  )
}
