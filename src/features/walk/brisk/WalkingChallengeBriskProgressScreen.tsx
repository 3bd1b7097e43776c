import { Placeholder } from '../Placeholder'

export default function WalkingChallengeBriskProgressScreen() {
  return <Placeholder name="WalkingChallengeBriskProgressScreen" />
}
