import { useEffect } from 'react'
import { Screen } from '@/design-system'
import { useSepaDocumentToSignContext } from '../../../signing/SepaDocumentToSign'
import { SepaDocumentSigner } from '../../../signing/SepaDocumentSigner'
import { useTrackSigningTime } from '../../../signing/useTrackSigningTime'
import type { FrScreen } from '../../../typed'

export default function SignSepaScreen({ navigation }: FrScreen<'UnpaidLeaveSignSepa'>) {
  useTrackSigningTime('unpaid_leave')
  const { resetSepaDocumentToSignUrl: forget } = useSepaDocumentToSignContext()
  // The address serves once, also for whoever goes back without an answer: the next press asks for another.
  useEffect(() => navigation.addListener('beforeRemove', () => forget()), [navigation, forget])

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
