import { Placeholder } from '../Placeholder'

export default function WalkingChallengeNotificationSettingsModalScreen() {
  return <Placeholder name="WalkingChallengeNotificationSettingsModal" />
}
