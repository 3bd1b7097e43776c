import { Placeholder } from '../Placeholder'

export default function WalkingChallengeTerminationConfirmationModalScreen() {
  return <Placeholder name="WalkingChallengeTerminationConfirmationModal" />
}
