import { useWebMessengerHashQuery } from '@/api-sdk/fr/help/webMessenger'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { IntercomWebComposer } from '@/shared/common-mobile/support-chat/IntercomWebComposer'
import type { FrScreen } from '../../../typed'

export default function IntercomWebComposerScreen({ route }: FrScreen<'IntercomWebComposer'>) {
  const user = useCurrentUserQuery()
  const hash = useWebMessengerHashQuery()
  const close = useCloseScreen()
  return <IntercomWebComposer {...{ user, hash }} params={route.params} onClose={close} />
}
