/*
 * Shows the card for a paused programme on a plain white screen with a back button, and navigates
 * to whichever step the card asks for.
 */
import { useNavigation } from '@react-navigation/native'
import { Screen } from '@/design-system'
import type { Navigation } from '@/shared/common-mobile/app/feature'
import { HealthProgramPausedCard } from '../cards/HealthProgramPausedCard'
import type { HealthProgram } from '../program/HealthProgram'
import type { ProgramRoutes } from '../typed'

/** Takes the place of a day's page while the member's consent is withdrawn. */
export function PausedProgramScreen({ program }: { program: HealthProgram }) {
  // Taken from the context, because TaskPage renders this in place of its children and passes on
  // the programme alone.
  const navigation = useNavigation<Navigation<ProgramRoutes>>()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Wrapper>
          <HealthProgramPausedCard program={program} onOpen={(step) => navigation.navigate(...step)} />
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
