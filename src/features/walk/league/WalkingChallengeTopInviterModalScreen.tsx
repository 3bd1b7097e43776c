import { Placeholder } from '../Placeholder'

export default function WalkingChallengeTopInviterModalScreen() {
  return <Placeholder name="WalkingChallengeTopInviterModal" />
}
