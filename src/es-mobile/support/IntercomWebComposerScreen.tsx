import { useCurrentUserQuery } from '@/api-sdk/es/profile'
import { useWebMessengerHashQuery } from '@/api-sdk/common/webMessenger'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { IntercomWebComposer } from '@/shared/common-mobile/support-chat/IntercomWebComposer'
import type { EsScreen } from '../typed'

export default function IntercomWebComposerScreen({ route }: EsScreen<'IntercomWebComposer'>) {
  const user = useCurrentUserQuery()
  const hash = useWebMessengerHashQuery()
  const close = useCloseScreen()
  return <IntercomWebComposer {...{ user, hash }} params={route.params} onClose={close} />
}
