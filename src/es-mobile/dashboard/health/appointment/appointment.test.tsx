import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import type { BookingDetails } from '@/api-sdk/es/bookings'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import EsApp from '../../../EsApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
const BOOKINGS = '/users/6101/bookings'
const GONE = 'We can’t find this appointment. It may be over, or have been cancelled.'
const open = (name: string, params?: object) => act(() => rootNavigation.navigate(name, params))

async function start() {
  server.signIn(6101)
  await renderApp(EsApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), slowly)
  open('Health')
  await waitFor(() => expect(server.requests).toContain(`GET ${BOOKINGS}`), slowly)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
}

function lastListed() {
  const [[, listed = []] = []] = queryClient.getQueriesData<BookingDetails[]>({
    predicate: ({ queryKey }) => queryKey.includes('useGetUserBookingsQuery'),
  })
  return listed
}

test('an appointment that the clinic cancels while its page is open is gone at the next refresh', async () => {
  await start()
  open('UserBooking', { bookingId: 6501 })
  await screen.findByText('Change the time', {}, slowly)
  server.fault({ path: BOOKINGS, method: 'GET', body: [] })
  await act(() => queryClient.invalidateQueries())
  // What is known of it says whom to ask.
  await screen.findByText(/the appointment with .+ call .+: [+\d ]+\.$/)
  expect(screen.queryByText('Change the time')).toBeNull()
})

test('what a clinic or a professional cancels or moves is told until it was read', async () => {
  await start()
  const moved = lastListed()
    .filter(({ booking }) => booking.id === 6501)
    .map((one) => ({ ...one, booking: { ...one.booking, startLocaltime: '2031-03-04 09:15' } }))
  server.fault({ path: BOOKINGS, method: 'GET', body: moved as never })
  server.fault({ path: '/clinic/member_booking/sessions', method: 'GET', body: [] })
  await act(() => queryClient.invalidateQueries())
  await screen.findByText(/^New time for the appointment with/)
  screen.getByText(/^The session with .+ is no longer booked/)
  screen.getByText(/^We can’t find the appointment with .+ Ask the clinic/)
  screen.getByText(/^Call \d/)
  const closeAll = screen.getAllByLabelText('Close')
  closeAll.forEach((cross) => fireEvent.press(cross))
  expect(screen.queryByText(/no longer booked|Ask the clinic|^New time/)).toBeNull()
})

test('whoever cancels an appointment here isn’t told of it as news', async () => {
  await start()
  open('UserBooking', { bookingId: 6501 })
  fireEvent.press(await screen.findByText('Cancel the appointment', {}, slowly))
  await screen.findByText('Do you want to cancel this appointment?')
  fireEvent.press(screen.getAllByText('Cancel the appointment').at(-1)!)
  await screen.findByText('Appointment cancelled', {}, slowly)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
  expect(screen.queryByText(/Ask the clinic/)).toBeNull()
})

test('whoever the clinic has sent to the telephone for it hears that it is gone: they may have kept it', async () => {
  await start()
  const answer = { status: 409, body: { error: 'not-cancellable' } }
  server.fault({ path: '/booking/6501/cancel', method: 'POST', ...answer })
  open('UserBooking', { bookingId: 6501 })
  fireEvent.press(await screen.findByText('Cancel the appointment', {}, slowly))
  await screen.findByText('Do you want to cancel this appointment?')
  fireEvent.press(screen.getAllByText('Cancel the appointment').at(-1)!)
  await screen.findByText(/can’t be cancelled in the app/, {}, slowly)
  open('Health')
  await act(() => queryClient.invalidateQueries())
  const others = lastListed().filter(({ booking }) => booking.id !== 6501)
  server.fault({ path: BOOKINGS, method: 'GET', body: others as never })
  await act(() => queryClient.invalidateQueries())
  await screen.findByText(/Ask the clinic/, {}, slowly)
})

test('whoever reads something else while an appointment is moved is told, and comes back to the tabs', async () => {
  await start()
  server.fault({ path: '/booking/6501', method: 'PATCH', hold: 'move' })
  open('BookingScheduling', { bookingId: 6501 })
  fireEvent.press((await screen.findAllByLabelText(/^Mon/, {}, slowly)).at(-1)!)
  fireEvent.press((await screen.findAllByText(/^\d\d:\d\d$/))[0]!)
  await waitFor(() => expect(server.requests).toContain('PATCH /booking/6501'))
  open('Profile')
  await server.control('/release/move')
  await screen.findByText('Appointment moved', {}, slowly)
  await act(async () => rootNavigation.goBack())
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Health')
})

test('a cancellation that the clinic refuses is told although a notification has closed its page', async () => {
  await start()
  const answer = { status: 409, body: { error: 'not-cancellable' } }
  server.fault({ path: '/booking/6501/cancel', method: 'POST', hold: 'cancellation', ...answer })
  open('UserBooking', { bookingId: 6501 })
  const cancel = 'Cancel the appointment'
  fireEvent.press(await screen.findByText(cancel, {}, slowly))
  await screen.findByText('Do you want to cancel this appointment?')
  fireEvent.press(screen.getAllByText(cancel).at(-1)!)
  await waitFor(() => expect(server.requests).toContain('POST /booking/6501/cancel'))
  open('Health')
  await server.control('/release/cancellation')
  await screen.findByText('We couldn’t cancel the appointment. Try again.', {}, slowly)
})

test('a new appointment that the last list didn’t hold is looked up', async () => {
  server.fault({ path: BOOKINGS, method: 'GET', body: [], times: 1 })
  await start()
  open('UserBooking', { bookingId: 6502 })
  await screen.findByText('Change the time', {}, slowly)
  expect(screen.queryByText(GONE)).toBeNull()
})

test('an hour that couldn’t be refreshed isn’t told as today’s, of a visit or of a video session', async () => {
  await start()
  for (const path of [BOOKINGS, '/clinic/member_booking/sessions'])
    server.fault({ path, method: 'GET', status: 502 })
  open('UserBooking', { bookingId: 6501 })
  await screen.findByText('Change the time', {}, slowly)
  await screen.findByText(/or have changed/, {}, slowly)
  open('UpcomingSession', { sessionId: 's61' })
  await screen.findByText('Your appointments couldn’t be updated.', {}, slowly)
})
