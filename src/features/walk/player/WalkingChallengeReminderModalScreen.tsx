import { Placeholder } from '../Placeholder'

export default function WalkingChallengeReminderModalScreen() {
  return <Placeholder name="WalkingChallengeReminderModal" />
}
