import { Screen } from '@/design-system'

export default function EyewearReturnSurveyScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
    </Screen.Container>
  )
}
