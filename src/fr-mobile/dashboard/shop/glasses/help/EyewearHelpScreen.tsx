import { Screen } from '@/design-system'

export default function EyewearHelpScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
    </Screen.Container>
  )
}
