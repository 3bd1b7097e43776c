import { Placeholder } from '../Placeholder'

export default function WalkingChallengeNotEnoughBerriesScreen() {
  return <Placeholder name="WalkingChallengeNotEnoughBerries" />
}
