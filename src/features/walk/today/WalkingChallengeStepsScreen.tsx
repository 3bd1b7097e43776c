import { Placeholder } from '../Placeholder'

export default function WalkingChallengeStepsScreen() {
  return <Placeholder name="WalkingChallengeStepsScreen" />
}
