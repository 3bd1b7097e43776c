import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import type { WalkScreen } from '../typed'
import { League } from './ranking/League'
import { useLeaguePage } from './useLeaguePage'

type Props = WalkScreen<'WalkingChallengeLeaderboardScreen'>

export default function WalkingChallengeLeaderboardScreen({ navigation }: Props) {
  const { isReady, queries } = useLeaguePage('WalkingChallengeLeaderboardScreen', navigation.replace)
  return isReady ? <League open={navigation.navigate} /> : <PendingPage queries={queries} />
}
