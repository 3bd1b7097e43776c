import { Placeholder } from '../Placeholder'

export default function WalkingChallengeAvatarScreen() {
  return <Placeholder name="WalkingChallengeAvatarScreen" />
}
