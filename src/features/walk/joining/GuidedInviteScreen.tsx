import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { GuidedInvitation } from './invitation/GuidedInvitation'

export default function GuidedInviteScreen() {
  const close = useCloseScreen()
  return <GuidedInvitation onDone={close} />
}
