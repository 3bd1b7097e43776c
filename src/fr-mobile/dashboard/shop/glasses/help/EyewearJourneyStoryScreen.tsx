import { Screen } from '@/design-system'

export default function EyewearJourneyStoryScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
    </Screen.Container>
  )
}
