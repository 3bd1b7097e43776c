import { Placeholder } from '../Placeholder'

export default function WalkingChallengeCharityScreen() {
  return <Placeholder name="WalkingChallengeCharityScreen" />
}
