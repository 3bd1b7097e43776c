import { Screen } from '@/design-system'
import Showcase from '@/design-system/showcase/Showcase'

export default function OndrelShowcaseScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Showcase />
    </Screen.Container>
  )
}
