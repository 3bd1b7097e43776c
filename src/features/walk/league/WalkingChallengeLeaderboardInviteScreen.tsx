import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { WalkScreen } from '../typed'
import { LeagueInvitation } from './invitation/LeagueInvitation'
import { useLeaguePage } from './useLeaguePage'

type Props = WalkScreen<'WalkingChallengeLeaderboardInviteScreen'>

export default function WalkingChallengeLeaderboardInviteScreen({ navigation }: Props) {
  const { isReady, queries } = useLeaguePage('WalkingChallengeLeaderboardInviteScreen', navigation.replace)
  if (!isReady) return <PendingPage queries={queries} />
  return <LeagueInvitation open={navigation.navigate} onDone={() => navigation.goBack()} />
}
