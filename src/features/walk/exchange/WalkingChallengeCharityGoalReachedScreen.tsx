import { Placeholder } from '../Placeholder'

export default function WalkingChallengeCharityGoalReachedScreen() {
  return <Placeholder name="WalkingChallengeCharityGoalReachedScreen" />
}
