import { Screen } from '@/design-system'

export default function EyewearReturnScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
    </Screen.Container>
  )
}
