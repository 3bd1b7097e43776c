import { Placeholder } from '../Placeholder'

export default function WalkingChallengeDebugScreen() {
  return <Placeholder name="WalkingChallengeDebugScreen" />
}
