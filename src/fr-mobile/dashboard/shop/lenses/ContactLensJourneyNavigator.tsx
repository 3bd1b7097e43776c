import { Stack } from '@/shared/common-mobile/navigation/Stack'

export default function ContactLensJourneyNavigator() {
  return <Stack />
}
