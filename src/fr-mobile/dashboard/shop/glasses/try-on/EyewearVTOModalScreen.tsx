import { Screen } from '@/design-system'

export default function EyewearVTOModalScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav rightItem={<Screen.BackButton visual="Close" />} />
    </Screen.Container>
  )
}
