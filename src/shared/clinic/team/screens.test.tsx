import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { Fault } from '@local-server/faults'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { KivoFrApps, queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { ClinicContext, type ClinicHost } from '../ClinicContext'
import { clinicRoute } from '../clinicRoute'
import { medicalTeam } from './feature'

const server = withLocalServer()
const CHAT = 'Start a conversation'
const suggestedGoals = [{ title: 'Eat well', message: 'I would like to eat well' }]
const nutrition = { specialty: 'dietetics', topic: 'nutrition', suggestedGoals } as const
const host: ClinicHost = {
  app: KivoFrApps.KivoInsurance,
  hasChat: true,
  getItemsForTriage: () => [
    { key: 'nutrition', title: 'Nutrition', visual: 'Carrot', ...nutrition, suggestedGoals },
  ],
}

function Clinic() {
  return (
    <ClinicContext value={host}>
      <Stack />
    </ClinicContext>
  )
}

async function open(name: string, params: object) {
  server.signIn(101)
  const routes = { Clinic: clinicRoute(screenOf(Clinic)), MedicalConversation: screenSaying('Conversation') }
  await renderApp(testApp([{ routes }, medicalTeam]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate(name, params))
}

test('a profile starts a conversation, which stays open below a profile that it opens itself', async () => {
  await open('MedicalAdminProfile', { medicalAdminId: 'ma-5' })
  fireEvent.press(await screen.findByText(CHAT))
  await screen.findByText('Conversation')
  expect(rootNavigation.getCurrentRoute()?.params).toEqual(nutrition)

  act(() =>
    rootNavigation.navigate('MedicalAdminProfile', { medicalAdminId: 'ma-5', hideConversationButton: true }),
  )
  await screen.findByRole('heading', { name: 'Lina Morel' })
  expect(screen.queryByText(CHAT)).toBeNull()
  act(() => rootNavigation.goBack())
  expect(rootNavigation.getCurrentRoute()?.name).toBe('MedicalConversation')
})

test('a closed specialty offers no chat', async () => {
  await open('MedicalAdminProfile', { medicalAdminId: 'ma-5' })
  await screen.findByText(CHAT)
  server.fault({
    path: '/clinic/medical_conversation_specialty_availabilities',
    body: [{ specialty: 'dietetics', is_available: false }],
  })
  void queryClient.refetchQueries()
  await waitFor(() => expect(screen.queryByText(CHAT)).toBeNull())
})

const refused = { status: 403 }
const rowLost: Partial<Fault> = { body: [{ id: 'ma-1', medical_specialty: 'optician' }, { id: 'ma-5' }] }

test.each<[string, object, Partial<Fault>]>([
  ['MedicalAdminProfile', { medicalAdminId: 'ma-5' }, refused],
  ['MedicalAdminProfile', { medicalAdminId: 'ma-5' }, rowLost],
  ['MedicalTeamBySpecialty', {}, refused],
  ['MedicalTeamForConversationSpecialty', { specialty: 'dietetics' }, refused],
])('%s %j stays open after the answer %j, and offers a retry', async (name, params, fault) => {
  server.fault({ path: '/clinic/medical_admins/', times: 1, ...fault })
  await open(name, params)
  await screen.findByText('We couldn’t load the medical team.')
  fireEvent.press(screen.getByText('Try again'))
  await screen.findByText('Dietitian')
})

test('the team opens on the specialty asked for, and a tile opens a profile without a chat', async () => {
  await open('MedicalTeamBySpecialty', { specialty: 'psychologist' })
  await screen.findByText('Marc')
  expect(screen.queryByText('Lina')).toBeNull()

  fireEvent.press(screen.getByRole('tab', { name: 'Dietitians' }))
  fireEvent.press(await screen.findByText('Lina'))
  await screen.findByRole('heading', { name: 'Lina Morel' })
  expect(rootNavigation.getCurrentRoute()?.params).toEqual({
    medicalAdminId: 'ma-5',
    hideConversationButton: true,
  })
})
