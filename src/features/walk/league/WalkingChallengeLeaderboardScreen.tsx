import { Placeholder } from '../Placeholder'

export default function WalkingChallengeLeaderboardScreen() {
  return <Placeholder name="WalkingChallengeLeaderboardScreen" />
}
