import { Placeholder } from '../Placeholder'

export default function WalkingChallengeAuthorizationModalScreen() {
  return <Placeholder name="WalkingChallengeAuthorizationModal" />
}
