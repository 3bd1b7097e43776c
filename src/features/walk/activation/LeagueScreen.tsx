import { useJoining } from '../joining/context'
import { LeagueInvitation } from '../league/invitation/LeagueInvitation'
import type { WalkScreen } from '../typed'

export default function LeagueScreen({ navigation }: WalkScreen<'WalkActivationLeague'>) {
  const { goOn } = useJoining()
  return <LeagueInvitation open={navigation.navigate} onDone={() => goOn('WalkActivationLeague')} />
}
