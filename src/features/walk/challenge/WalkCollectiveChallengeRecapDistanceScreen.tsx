import { Placeholder } from '../Placeholder'

export default function WalkCollectiveChallengeRecapDistanceScreen() {
  return <Placeholder name="WalkCollectiveChallengeRecapDistanceScreen" />
}
