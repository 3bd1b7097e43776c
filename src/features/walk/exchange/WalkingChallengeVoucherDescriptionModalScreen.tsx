import { Placeholder } from '../Placeholder'

export default function WalkingChallengeVoucherDescriptionModalScreen() {
  return <Placeholder name="WalkingChallengeVoucherDescriptionModal" />
}
