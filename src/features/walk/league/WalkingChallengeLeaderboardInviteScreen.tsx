import { Placeholder } from '../Placeholder'

export default function WalkingChallengeLeaderboardInviteScreen() {
  return <Placeholder name="WalkingChallengeLeaderboardInviteScreen" />
}
