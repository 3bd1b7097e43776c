import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
const COMPLETE = '/users/101/complete_proactive_care_notification'

const open = (proactiveCareNotificationId: number | string) =>
  act(() => rootNavigation.navigate('ProactiveCareNotificationInfo', { proactiveCareNotificationId }))
const shownId = () => rootNavigation.getCurrentRoute()?.params
const sent = () => server.requests.filter((request) => request === `POST ${COMPLETE}`).length

test('an unknown reminder says so, and a known one is settled once: a failure leaves it, a lost answer counts', async () => {
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  open(62)
  await screen.findByText(/no longer exists/, {}, slowly)
  // Of two that were pushed, the one pressed last shows.
  open('61')
  const done = await screen.findByRole('button', { name: 'It’s done' }, slowly)

  server.fault({ method: 'POST', path: COMPLETE, status: 500, times: 1 })
  await act(async () => {
    fireEvent.press(done)
    fireEvent.press(done)
    fireEvent.press(screen.getByRole('button', { name: 'Not for me' }))
  })
  await screen.findByText(/nothing will be done twice/, {}, slowly)
  expect(sent()).toBe(1)
  expect(screen.getByText(/two weeks/)).toBeTruthy()

  // A failure reaches a member who hasn't waited for it.
  server.fault({ method: 'POST', path: COMPLETE, status: 500, hold: 'answer', times: 1 })
  await act(async () => fireEvent.press(done))
  act(() => rootNavigation.goBack())
  await server.control('/release/answer')
  await screen.findByRole('button', { name: 'Try again' }, slowly)
  open('61')
  const doneAgain = await screen.findByRole('button', { name: 'It’s done' }, slowly)

  server.fault({ method: 'POST', path: COMPLETE, cut: 'after', times: 1 })
  await act(async () => fireEvent.press(doneAgain))
  await waitFor(() => expect(shownId()).toEqual({ proactiveCareNotificationId: 62 }), slowly)
})
