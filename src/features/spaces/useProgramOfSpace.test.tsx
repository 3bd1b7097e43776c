import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { programProgress } from '@local-server/fr/health-programs/healthPrograms'
import { frMedicalProfiles } from '@local-server/fr/medical-profile/medicalProfile'
import { programApp } from '@test/programs'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { useUpdateUserPreventionConsentMutation } from '@/api-sdk/fr/profile/consents'
import { useProgramStatus } from '@/features/programs/program/useProgramStatus'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { useProgramOfSpace } from './useProgramOfSpace'

const server = withLocalServer()

async function open(slugs: string[]) {
  const programs = slugs.map((slug) => ({ slug })) as never
  function Space() {
    const { program, isStarted, isComplete, queries } = useProgramOfSpace({ programs })
    const { getProgramStatus } = useProgramStatus()
    const { mutate: change } = useUpdateUserPreventionConsentMutation()
    if (!isComplete || !program) return <PendingSection queries={queries} />
    return (
      <>
        <Text>{`${program.slug}, ${isStarted ? getProgramStatus(program) : 'new'}`}</Text>
        <Text onPress={() => change({ accepted: false })}>Withdraw</Text>
        <Text onPress={() => change({ accepted: true })}>Agree</Text>
      </>
    )
  }
  server.signIn(101)
  openLater('Space')
  await renderApp(programApp([{ routes: { Space: screenOf(Space) } }]))
}

test('on a new phone, a member whose progress can’t be fetched reads so, and finds their programme at the next try', async () => {
  server.fault({ path: '/health_programs/sync', status: 400, times: 1 })
  await open(['back-pain'])
  fireEvent.press(await screen.findByText('Try again'))
  expect(await screen.findByText('back-pain, enrolled')).toBeOnTheScreen()
})

test('a finished programme makes way for the one that the member follows now', async () => {
  const slugs = ['back-pain', 'better-sleep']
  const own = server.world.state(programProgress).of(101)[0]!
  const survey = { trait: 'sleep_quality', properties: { value: 'bad' }, sourceType: 'better_sleep_program' }
  const profiles = server.world.state(frMedicalProfiles)
  profiles.set('101', [...profiles.get('101')!, { ...survey, createdAt: own.lastUpdatedAt }])
  server.world.state(programProgress).put(101, [
    { ...own, currentDay: 99 },
    { ...own, programSlug: 'better-sleep', currentDay: 1, tasks: [] },
  ])
  await open(slugs)
  expect(await screen.findByText('better-sleep, enrolled')).toBeOnTheScreen()
})

test('without the consent a programme waits where the member was, and is never offered as new', async () => {
  await open(['back-pain'])
  await screen.findByText('back-pain, enrolled')
  fireEvent.press(screen.getByText('Withdraw'))
  expect(await screen.findByText('back-pain, paused')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Agree'))
  expect(await screen.findByText('back-pain, enrolled')).toBeOnTheScreen()
})
