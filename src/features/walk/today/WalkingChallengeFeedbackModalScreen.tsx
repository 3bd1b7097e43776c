import { Placeholder } from '../Placeholder'

export default function WalkingChallengeFeedbackModalScreen() {
  return <Placeholder name="WalkingChallengeFeedbackModal" />
}
