import { Screen } from '@/design-system'
import { GreetingBar } from './GreetingBar'

export default function HomeScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <GreetingBar />
    </Screen.Container>
  )
}
