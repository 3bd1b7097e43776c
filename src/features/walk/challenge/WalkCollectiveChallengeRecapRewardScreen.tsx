import { Placeholder } from '../Placeholder'

export default function WalkCollectiveChallengeRecapRewardScreen() {
  return <Placeholder name="WalkCollectiveChallengeRecapRewardScreen" />
}
