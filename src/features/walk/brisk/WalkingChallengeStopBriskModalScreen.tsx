import { Placeholder } from '../Placeholder'

export default function WalkingChallengeStopBriskModalScreen() {
  return <Placeholder name="WalkingChallengeStopBriskModal" />
}
