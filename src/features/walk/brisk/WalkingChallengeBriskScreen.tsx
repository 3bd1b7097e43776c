import { Placeholder } from '../Placeholder'

export default function WalkingChallengeBriskScreen() {
  return <Placeholder name="WalkingChallengeBriskScreen" />
}
