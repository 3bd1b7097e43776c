import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { useUpdatePreviousScreens } from '@/shared/common-mobile/navigation/useUpdatePreviousScreens'
import type { HealthProgram } from '../program/HealthProgram'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import { SurveyProvider } from '../survey/context'
import type { ProgramScreen } from '../typed'
import { HealthProgramThemeContainer } from './HealthProgramThemeContainer'

export default function HealthProgramNavigator({ route }: ProgramScreen<'HealthProgramNavigator'>) {
  const program = useProgramWithSlug(route.params?.params?.programSlug)
  return (
    <HealthProgramThemeContainer program={program}>
      {program && <WayOut {...program} />}
      <SurveyProvider>
        <Stack screenOptions={{ contentStyle: { backgroundColor: 'transparent' } }} />
      </SurveyProvider>
    </HealthProgramThemeContainer>
  )
}

/** Going back leads to the programme's health space, and never to the conversation that proposed it. */
function WayOut({ spaceSlug }: Pick<HealthProgram, 'spaceSlug'>) {
  useUpdatePreviousScreens({
    removeRoutesMatching: ({ name }) => name === 'MedicalConversation',
    insertMissingRoutes: [{ name: 'SpaceScreen', params: { spaceSlug } }],
  })
  return null
}
