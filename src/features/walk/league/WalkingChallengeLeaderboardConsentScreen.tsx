import { Placeholder } from '../Placeholder'

export default function WalkingChallengeLeaderboardConsentScreen() {
  return <Placeholder name="WalkingChallengeLeaderboardConsentScreen" />
}
