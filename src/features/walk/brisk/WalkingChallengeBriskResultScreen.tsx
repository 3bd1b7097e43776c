import { Placeholder } from '../Placeholder'

export default function WalkingChallengeBriskResultScreen() {
  return <Placeholder name="WalkingChallengeBriskResultScreen" />
}
