import { Stack } from '@/shared/common-mobile/navigation/Stack'

export default function WellbeingJourneyNavigator() {
  return <Stack />
}
