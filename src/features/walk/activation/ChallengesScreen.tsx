import { Placeholder } from '../Placeholder'

export default function ChallengesScreen() {
  return <Placeholder name="ChallengesScreen" />
}
