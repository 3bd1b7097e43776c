import { act, fireEvent, screen } from '@testing-library/react-native'
import { Button, Text } from 'react-native'
import { diaryOf } from '@local-server/common/clinic/booking/diary'
import { frMedicalProfiles } from '@local-server/fr/medical-profile/medicalProfile'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { changeLocale } from '@/foundation/texts'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { healthProgramReducer, healthProgramsShape } from '../state/healthPrograms'
import { programTexts } from './feature'
import type { FullHealthProgram } from './HealthProgram'
import { useAssignedCoach } from './useAssignedCoach'
import { useAvailablePrograms, useProgramCatalogue } from './useAvailablePrograms'
import { useFormatProgramString } from './useFormatProgramString'
import { useProgramStatus } from './useProgramStatus'
import { useProgramWithSlug } from './useProgramWithSlug'
import { useRecommendedPrograms } from './useRecommendedPrograms'

const server = withLocalServer()

const titles = (programs: { title: string }[]) => programs.map(({ title }) => title).join(', ') || 'none'

function Programs() {
  const [backPain, ...rest] = useAvailablePrograms({ programSlugs: ['back-pain', 'unknown'] })
  const recommended = useRecommendedPrograms('medium')
  const { updateProgramStatus } = useProgramStatus()
  if (!backPain) return <Text>Loading</Text>
  return (
    <>
      <Text>{`Recommended: ${titles(recommended)}`}</Text>
      <Text>{`Others: ${titles(rest)}`}</Text>
      <Button title="Start" onPress={() => updateProgramStatus(backPain, 'enrolled')} />
      <BackPain />
    </>
  )
}

function BackPain() {
  const program = useProgramWithSlug('back-pain')
  return program ? <Card program={program} /> : null
}

function Card({ program }: { program: NonNullable<ReturnType<typeof useProgramWithSlug>> }) {
  const format = useFormatProgramString(program)
  return (
    <Text>
      {format('{{ name }}, {{ child_name }}, {{ coach_name }}, {{ nth_day }}: ') +
        program.matchingSegmentSlugs.join()}
    </Text>
  )
}

/** What a space does with its programme. */
function Catalogue() {
  const { programs, isComplete, queries } = useProgramCatalogue()
  return isComplete ? <Text>{titles(programs)}</Text> : <PendingSection queries={queries} />
}

async function open(as: number, Page = Programs) {
  server.signIn(as)
  openLater('Programs')
  const app = testApp([{ routes: { Programs: screenOf(Page) } }, programTexts])
  const store = {
    ...app.store,
    reducers: { ...app.store.reducers, healthPrograms: healthProgramReducer },
    saved: { ...app.store.saved, healthPrograms: healthProgramsShape },
  }
  await renderApp({ ...app, store, useFlagsQuery: useFeatureFlagsQuery })
}

test('once her back programme is started, only the one for her sleep is recommended, in her language', async () => {
  await open(101)
  expect(await screen.findByText('Recommended: My back, Sleep better')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Start'))
  expect(await screen.findByText('Recommended: Sleep better')).toBeOnTheScreen()
  expect(await screen.findByText('Camille, your baby, Noé, 1st: lower-back')).toBeOnTheScreen()

  await act(() => changeLocale('fr-FR'))
  expect(await screen.findByText('Recommended: Mieux dormir')).toBeOnTheScreen()
  expect(await screen.findByText('Camille, votre bébé, Noé, 1er: lower-back')).toBeOnTheScreen()
  await act(() => changeLocale('en-FR'))
})

test('what another survey asks later doesn’t exchange the days of a programme', async () => {
  const profiles = server.world.state(frMedicalProfiles)
  const neck = { trait: 'pain_area', properties: { value: 'neck' }, sourceType: 'another_survey' }
  profiles.set('101', [...(profiles.get('101') ?? []), { ...neck, createdAt: '2026-12-20T10:00:00Z' }])
  await open(101)
  expect(await screen.findByText(/1st: lower-back$/)).toBeOnTheScreen()
})

test('on a new phone, the coach to whom she has talked is still at her side', async () => {
  const talk = { medicalAdminId: 'ma-6', sessionType: TherapistBookingSessionType.Physiotherapy }
  const yesterday = Date.now() - 86_400_000
  diaryOf(server.world).add({ ...talk, patientId: 101, startsAt: yesterday, endsAt: yesterday })
  function Coach({ program }: { program: FullHealthProgram }) {
    // She has no time for anybody else by now.
    const ines = { ...program.coaches[0]!, firstName: 'Inès', medicalAdminId: 'ma-6', availability: 0 }
    return <Text>{useAssignedCoach({ ...program, coaches: [...program.coaches, ines] })?.firstName}</Text>
  }
  await open(101, () => {
    const program = useProgramWithSlug('back-pain')
    const { updateProgramStatus } = useProgramStatus()
    if (!program) return <Text>Loading</Text>
    return (
      <>
        <Button title="Start" onPress={() => updateProgramStatus(program, 'enrolled')} />
        <Coach program={program} />
      </>
    )
  })
  fireEvent.press(await screen.findByText('Start'))
  expect(await screen.findByText('Inès')).toBeOnTheScreen()
})

test('when the list of offered programmes can’t be fetched, the page says so and tries again', async () => {
  server.fault({ path: '/features', status: 400, times: 1 })
  await open(101, Catalogue)
  fireEvent.press(await screen.findByText('Try again'))
  expect(await screen.findByText(/My back/)).toBeOnTheScreen()
})
