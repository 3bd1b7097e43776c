import { Placeholder } from '../Placeholder'

export default function ChallengeScreen() {
  return <Placeholder name="ChallengeScreen" />
}
