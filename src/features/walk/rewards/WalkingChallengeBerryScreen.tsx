import { Placeholder } from '../Placeholder'

export default function WalkingChallengeBerryScreen() {
  return <Placeholder name="WalkingChallengeBerryScreen" />
}
