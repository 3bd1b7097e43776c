import { Screen } from '@/design-system'

export default function EyewearPupillaryDistanceGuideScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
    </Screen.Container>
  )
}
