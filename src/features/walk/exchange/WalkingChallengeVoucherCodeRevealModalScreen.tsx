import { Placeholder } from '../Placeholder'

export default function WalkingChallengeVoucherCodeRevealModalScreen() {
  return <Placeholder name="WalkingChallengeVoucherCodeRevealModal" />
}
