import { Placeholder } from '../Placeholder'

export default function WalkingChallengeExchangeScreen() {
  return <Placeholder name="WalkingChallengeExchangeScreen" />
}
