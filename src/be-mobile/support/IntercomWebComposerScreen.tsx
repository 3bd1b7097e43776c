import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { useWebMessengerHashQuery } from '@/api-sdk/common/webMessenger'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { IntercomWebComposer } from '@/shared/common-mobile/support-chat/IntercomWebComposer'
import type { BeScreen } from '../typed'

export default function IntercomWebComposerScreen({ route }: BeScreen<'IntercomWebComposer'>) {
  const user = useCurrentUserQuery()
  const hash = useWebMessengerHashQuery()
  const close = useCloseScreen()
  return <IntercomWebComposer {...{ user, hash }} params={route.params} onClose={close} />
}
