import { Placeholder } from '../Placeholder'

export default function WalkingChallengeStreakScreen() {
  return <Placeholder name="WalkingChallengeStreakScreen" />
}
