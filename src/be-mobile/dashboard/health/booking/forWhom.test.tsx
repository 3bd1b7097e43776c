import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { diaryOf } from '@local-server/common/clinic/booking/diary'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import BeApp from '../../../BeApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
const HOUR = 3_600_000
const current = () => rootNavigation.getCurrentRoute()?.name
const open = (name: string, params?: object) => act(() => rootNavigation.navigate(name, params))

/** As a parent of Noor (2103). */
async function start() {
  server.signIn(2101)
  await server.control('/be/members/2101/consent')
  await renderApp(BeApp)
  await waitFor(() => expect(current()).toBeTruthy(), slowly)
}
const press = async (name: RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name }, slowly)).at(-1)!)

test('a parent is asked whom a consultation is for, also after a page of itsme that ended the app', async () => {
  await start()
  open('MedicalAdminProfile', { medicalAdminId: 'ma-1' })
  await press(/^Book a session/)
  await screen.findByText(/Noor/, {}, slowly)

  open('ItsmeInterrupted')
  await press(/^Book again/)
  server.fault({ path: '*/dependents*', status: 502, times: 3 })
  await press(/^Dutch/)
  await screen.findByText(/Noor/, {}, slowly)
  expect(current()).toBe('BookForUserPicker')
})

test('an invitation for a child asks for no numbers that it can’t carry, and is found again after itsme', async () => {
  await start()
  const session = diaryOf(server.world).add({
    status: 'pending',
    patientId: 2101,
    medicalAdminId: 'ma-1',
    sessionType: 'consultation',
    startsAt: Date.now() + 48 * HOUR,
    endsAt: Date.now() + 48.5 * HOUR,
    bookedForUser: { appUserId: '2103', firstName: 'Noor', lastName: 'Benali' },
  })
  open('ItsmeInterrupted', { sessionId: session.id })
  await screen.findByText(/The proposed time still stands/, {}, slowly)
  await press(/^Continue/)
  await screen.findByText(/^For Noor/, {}, slowly)
  const itsme = screen.getByRole('button', { name: /itsme/ })
  expect(itsme).toBeDisabled()
  fireEvent.press(screen.getAllByRole('switch')[0]!)
  expect(itsme).toBeEnabled()
  expect(rootNavigation.getRootState()?.routes.map(({ name }) => name)).not.toContain('ItsmeInterrupted')
})
