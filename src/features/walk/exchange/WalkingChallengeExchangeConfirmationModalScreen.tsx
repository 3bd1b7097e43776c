import { Placeholder } from '../Placeholder'

export default function WalkingChallengeExchangeConfirmationModalScreen() {
  return <Placeholder name="WalkingChallengeExchangeConfirmationModal" />
}
