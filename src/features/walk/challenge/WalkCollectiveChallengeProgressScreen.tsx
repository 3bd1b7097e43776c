import { Placeholder } from '../Placeholder'

export default function WalkCollectiveChallengeProgressScreen() {
  return <Placeholder name="WalkCollectiveChallengeProgressScreen" />
}
