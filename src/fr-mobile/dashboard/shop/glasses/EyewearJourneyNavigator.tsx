import { Stack } from '@/shared/common-mobile/navigation/Stack'

export default function EyewearJourneyNavigator() {
  return <Stack first="EyewearJourneyStory" />
}
