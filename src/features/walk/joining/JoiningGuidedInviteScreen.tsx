import { useJoining } from './context'
import { GuidedInvitation } from './invitation/GuidedInvitation'

export default function JoiningGuidedInviteScreen() {
  const { goOn } = useJoining()
  return <GuidedInvitation onDone={() => goOn('WalkJoiningGuidedInvite')} />
}
