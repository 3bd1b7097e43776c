import { Placeholder } from '../Placeholder'

export default function ChallengeResultScreen() {
  return <Placeholder name="ChallengeResultScreen" />
}
