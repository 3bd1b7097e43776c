import { Placeholder } from '../Placeholder'

export default function WalkCollectiveChallengeIntroScreen() {
  return <Placeholder name="WalkCollectiveChallengeIntroScreen" />
}
