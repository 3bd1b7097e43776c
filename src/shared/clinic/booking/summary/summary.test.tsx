import { initPaymentSheet, presentPaymentSheet, retrievePaymentIntent } from '@stripe/stripe-react-native'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { getCalendars, ExpoCalendar } from 'expo-calendar'
import { useState } from 'react'
import { diaryOf } from '@local-server/common/clinic/booking/diary'
import { freeStarts } from '@local-server/common/clinic/booking/slots'
import { clinicTeam } from '@local-server/common/clinic/team'
import { CardAccount } from '@local-server/outside/cardService'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { getUserSessionsQueryKey, useCancelSessionWithPolicyMutation } from '@/api-sdk/clinic/bookingSessions'
import { queryClient } from '@/api-sdk/core'
import { Button } from '@/design-system'
import { formatDate } from '@/foundation/dates'
import { Logger } from '@/foundation/logger'
import { forgetMember } from '@/foundation/signOut'
import { storage } from '@/foundation/storage'
import { localOrigin } from '@/platform/settings'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import { ClinicConfigurationContext } from '../../ClinicConfiguration'
import { clinicFeatures } from '../../features'
import type { ClinicScreen } from '../../typed'
import { BookingConfigurationContext, type BookingConfiguration } from '../BookingConfiguration'
import { PaidUnbooked } from '../sessions/PaidUnbooked'
import BookingSummaryScreen from './BookingSummaryScreen'
import { openPaymentsOf, purposeOf, type OpenPayment, type OpenPayments } from './openPayments'

// The card service is asked again and again.
jest.mock('@/foundation/delay', () => ({ delay: async () => {} }))

const server = withLocalServer()
const child = { appUserId: '103', firstName: 'Zoé', lastName: 'Moreau', ssn: 'eID: 1 / NRN: 2' }
const bookings = () => server.requests.filter((request) => request.endsWith('/book'))

beforeEach(() => {
  jest.mocked(presentPaymentSheet).mockReset()
  jest.spyOn(Logger, 'error').mockImplementation(() => {})
  jest.spyOn(Logger, 'warn').mockImplementation(() => {})
})

function IdentityFirst(props: ClinicScreen<'BookingSummary'>) {
  const [isChecked, setIsChecked] = useState(false)
  if (isChecked) return <BookingSummaryScreen {...props} autoValidateBooking />
  return <Button onPress={() => setIsChecked(true)}>Check my identity</Button>
}

async function startApp(country: Partial<BookingConfiguration> = {}, app = 'test') {
  const clinic = { app, urlScheme: 'kivomobile://', isOrientationEnabled: true, navigateToPrivacyPolicy() {} }
  const booking = { emergencyNumbers: [], exitScreenName: 'Dashboard', ...country }
  const Navigator = () => (
    <ClinicConfigurationContext value={clinic}>
      <BookingConfigurationContext value={booking}>
        <Stack />
      </BookingConfigurationContext>
    </ClinicConfigurationContext>
  )
  server.signIn(101)
  const routes = {
    ClinicBooking: screenOf(Navigator),
    Clinic: screenSaying('Clinic'),
    Appointments: screenOf(PaidUnbooked),
  }
  await renderApp(testApp([{ routes }, ...clinicFeatures], { locales: ['en-FR'] }))
  await screen.findByText('Dashboard')
}

const open = (name: string, params: object) => act(() => rootNavigation.navigate(name, params))

function openLastSlot(medicalAdminId: string, sessionType: 'therapy' | 'physiotherapy', minutes: number) {
  const professional = server.world.state(clinicTeam).byId(medicalAdminId)
  const start = freeStarts(server.world, professional, sessionType, minutes).at(-1)!
  const [startDate, endDate] = [start, start + minutes * 60_000].map((time) => new Date(time).toISOString())
  const slot = { medicalAdminId, sessionType, availability: { startDate, endDate } }
  open('BookingSummary', { ...slot, bookedForUser: child })
  return slot.availability
}

async function openSummary(minutes: number, country?: Partial<BookingConfiguration>, app?: string) {
  await startApp(country, app)
  return openLastSlot('ma-3', 'therapy', minutes)
}

async function press(name: string | RegExp) {
  await waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled())
  fireEvent.press(screen.getByRole('button', { name }))
}

test('a country’s own step comes first; the automatic booking tries once and then leaves the button', async () => {
  server.fault({ path: '/clinic/member_booking/therapists/*/book', status: 422, times: 1 })
  await openSummary(45, { CustomBookingSummaryScreen: IdentityFirst })
  await screen.findByText('Check my identity')
  expect(bookings()).toEqual([])

  await press('Check my identity')
  await screen.findByText('The booking didn’t go through. Try again.')
  await waitFor(() => expect(screen.getByRole('button', { name: 'Book' })).toBeEnabled())
  expect(bookings()).toHaveLength(1)

  await press('Book')
  await screen.findByText('You’re booked')
  expect(screen.getByText('For Zoé Moreau')).toBeOnTheScreen()
  expect(diaryOf(server.world).sessions.at(-1)).toMatchObject({ bookedForUser: child })
})

test('whoever books a session’s new hour before cancelling the old one reads how to move it without paying', async () => {
  await openSummary(45)
  await press('Book')
  await screen.findByText('You’re booked')
  open('BookingCancelSessionModal', { sessionId: diary().sessions.at(-1)!.id })
  await press('Keep the session')
  openLastSlot('ma-3', 'therapy', 45)
  await screen.findByText(/^Moving a session\?/)
})

test.each([
  ['after', formatDate(Date.now() + 86_400_000, 'yyyy-mm-dd'), 1],
  ['before', '2099-01-01', 0],
])('whoever would pay for a session %s the first day of their cover', async (_when, coverStart, told) => {
  await openSummary(60, { coverStart })
  await screen.findByText(/^This length takes 2 included sessions/)
  expect(screen.queryAllByText(/^If you book it on or after/)).toHaveLength(told)
})

test('whoever pays a physiotherapist reads first until when cancelling is free', async () => {
  await startApp()
  server.world.state(clinicTeam).byId('ma-2').takesBookingsFrom = Date.now()
  openLastSlot('ma-2', 'physiotherapy', 25)
  await screen.findByText(/^Free cancellation up to/)
})

test('whoever hesitates later reads on the appointment what cancelling costs', async () => {
  await startApp()
  open('UpcomingSession', { sessionId: 's1' })
  await screen.findByText(/you won’t get it back if you cancel/)
})

test('a booking whose answer is lost is found again, also among times that name no zone', async () => {
  const { startDate = '', endDate = '' } = await openSummary(45)
  const [starts_at, ends_at] = [startDate.replace('Z', ''), endDate.replace('Z', '')]
  const session = {
    id: 's9',
    session_type: 'therapy',
    starts_at,
    ends_at,
    confirmed_at: starts_at,
    expert: { id: 'ma-3' },
  }
  server.fault({ path: '/clinic/member_booking/therapists/*/book', status: 500 })
  server.fault({ path: '/clinic/member_booking/sessions', body: [session] })
  await press('Book')
  await screen.findByText('You’re booked')
})

test('an incomplete record stops the booking before anything is paid', async () => {
  server.fault({ path: '/users/101', body: { first_name: 'Camille', last_name: 'Moreau', email: null } })
  await openSummary(60)
  await press(/^Pay .* and book$/)
  await screen.findByText(/your profile needs/)
  expect(server.requests.filter((request) => request.includes('stripe'))).toEqual([])
  expect(presentPaymentSheet).not.toHaveBeenCalled()
})

/** The card's bank accepts the payment that the sheet was opened for. */
const approve = () =>
  fetch(`${localOrigin}/outside/cards/confirm`, {
    method: 'POST',
    body: JSON.stringify({
      key: CardAccount.booking,
      secret: jest.mocked(initPaymentSheet).mock.lastCall?.[0].paymentIntentClientSecret,
      method: 'card',
    }),
  })

async function signOutAndIn() {
  screen.unmount()
  await forgetMember()
  await openSummary(60)
}

test.each([
  ['for a member without included sessions', 0],
  ['although the new year has brought included sessions', 4],
])('a payment that the clinic hears of late buys the session after a sign-out, %s', async (_, remaining) => {
  jest.mocked(presentPaymentSheet).mockImplementation(async () => {
    await approve()
    return {} as never
  })
  server.fault({ path: '/clinic/member_booking/therapists/*/book', status: 402, times: 2 })
  await openSummary(60)
  await press(/^Pay .* and book$/)
  await screen.findByText(/can’t see your payment yet/)
  await press('Book')
  await waitFor(() => expect(bookings()).toHaveLength(2))

  const credits = Object.assign(diaryOf(server.world).creditsOf(101), { remaining })
  await signOutAndIn()
  await screen.findByText(/already paid/)
  await press('Book')
  await screen.findByText('You’re booked')
  expect(presentPaymentSheet).toHaveBeenCalledTimes(1)
  expect(credits.remaining).toBe(remaining)
})

test('whoever has paid can ask again for the price, without which nobody books', async () => {
  server.fault({ path: '/clinic/member_booking/therapists/*/book', status: 422 })
  jest.mocked(presentPaymentSheet).mockImplementation(async () => {
    await approve()
    server.fault({ path: '/clinic/member_booking/credits', status: 422 })
    return {} as never
  })
  await openSummary(60)
  await press(/^Pay .* and book$/)
  await screen.findByText(/already paid/)
  await screen.findByText(/couldn’t load the session’s price/)
})

test('a payment that the bank approves after its page was closed buys the session, also after a sign-out', async () => {
  jest.mocked(presentPaymentSheet).mockResolvedValue({ error: { code: 'Canceled' } } as never)
  jest.mocked(retrievePaymentIntent).mockResolvedValue({
    paymentIntent: { status: 'RequiresAction' },
  } as never)
  await openSummary(60)
  await press(/^Pay .* and book$/)
  await waitFor(() => expect(screen.getByRole('button', { name: /^Pay/ })).toBeEnabled())

  await approve()
  await signOutAndIn()
  await press(/book$/i)
  await screen.findByText('You’re booked')
  expect(presentPaymentSheet).toHaveBeenCalledTimes(1)
})

test('a session paid at the bank before the app ended is told among the appointments until it is booked', async () => {
  jest.mocked(presentPaymentSheet).mockResolvedValue({ error: { code: 'Canceled' } } as never)
  const bankSays = (status: string) =>
    jest.mocked(retrievePaymentIntent).mockResolvedValue({ paymentIntent: { status } } as never)
  bankSays('RequiresAction')
  const availability = await openSummary(60)
  await press(/^Pay .* and book$/)
  await waitFor(() => expect(screen.getByRole('button', { name: /^Pay/ })).toBeEnabled())
  const secret = jest.mocked(initPaymentSheet).mock.lastCall?.[0].paymentIntentClientSecret
  const [stripeIntentId] = secret?.split('_secret_') ?? []
  // The return link may come before the bank has decided.
  open('BookingSummary', { medicalAdminId: 'ma-3', sessionType: 'therapy', availability, stripeIntentId })
  await screen.findByText(/payment didn’t go through/)
  screen.unmount()
  await approve()
  bankSays('Succeeded')

  await startApp()
  // The list that the app saved as it was left may be no older than this.
  act(() => void queryClient.setQueryData(getUserSessionsQueryKey('en', false, true), []))
  open('Appointments', {})
  await screen.findByText(/paid €90.* for a 60-minute session that isn’t booked yet/)
  openLastSlot('ma-3', 'therapy', 60)
  await screen.findByText(/already paid/)
  await press('Book')
  await screen.findByText('You’re booked')
  expect(presentPaymentSheet).toHaveBeenCalledTimes(1)
  act(() => rootNavigation.navigate('Appointments'))
  await waitFor(() => expect(screen.queryByText(/isn’t booked yet/)).toBeNull())
})

const purpose = purposeOf(60, 9000)
const book = '/clinic/member_booking/therapists/*/book'

/** A payment that an earlier run of the app began, and what the card service says of it since. */
async function keepPayment(open: OpenPayment, status: string | undefined, hasSecret = true) {
  const account = { publishableKey: CardAccount.booking, urlScheme: 'kivomobile://' }
  const { id, since } = open
  const intent = { id, customerId: 'cus', customerEphemeralKeySecret: 'ek', paymentIntentClientSecret: id }
  if (hasSecret)
    await unfinishedPayments.keep(purpose, { amount: 9000, account, intent, madeAt: since, since })
  storage.setObject(openPaymentsOf(101), { [purpose]: open })
  const answer = status ? { paymentIntent: { status } } : { error: {} }
  jest.mocked(retrievePaymentIntent).mockResolvedValue(answer as never)
  jest.mocked(presentPaymentSheet).mockImplementation(async () => {
    await approve()
    return {} as never
  })
}

test('a payment that was given back holds no booking up for a second day', async () => {
  const since = Date.now() - 48 * HOUR
  await keepPayment({ id: 'pi', since }, 'Succeeded')
  await startApp()
  open('Appointments', {})
  await screen.findByText(/isn’t booked yet/)

  const paidAt = Date.now() - 25 * HOUR
  act(() => storage.setObject(openPaymentsOf(101), { [purpose]: { id: 'pi', since, paidAt } }))
  openLastSlot('ma-3', 'therapy', 60)
  await press('Book')
  await screen.findByText('You’re booked')
  expect(presentPaymentSheet).toHaveBeenCalledTimes(1)
})

test.each([402, 409, 422, 503])(
  'whoever’s bank has refused pays anew at once, if the clinic answers to the first payment with %i',
  async (status) => {
    await keepPayment({ id: 'pi', since: Date.now() }, 'RequiresPaymentMethod')
    server.fault({ path: book, status, times: 1 })
    await openSummary(60)
    await press(/^Pay .* and book$/)
    await screen.findByText('You’re booked')
    expect(presentPaymentSheet).toHaveBeenCalledTimes(1)
  },
)

test.each([
  ['the card service doesn’t answer', undefined, true],
  ['the bank decides', 'Processing', true],
  ['only the clinic knows of it, since a sign-out', 'RequiresPaymentMethod', false],
])('nobody pays a second time while %s', async (_, status, hasSecret) => {
  await keepPayment({ id: 'pi', since: Date.now() - 25 * HOUR }, status, hasSecret)
  server.fault({ path: book, status: 422 })
  await openSummary(60)
  await press(/^Pay .* and book$/)
  await screen.findByText('The booking didn’t go through. Try again.')
  expect(presentPaymentSheet).not.toHaveBeenCalled()
})

test.each([{ status: 422 }, { status: 503 }, { cut: 'before' } as const])(
  'who has paid the day before pays once, though the clinic answers to the booking with %j',
  async (fault) => {
    jest.mocked(presentPaymentSheet).mockImplementation(async () => {
      await approve()
      return {} as never
    })
    server.fault({ path: book, ...fault, times: 2 })
    await openSummary(60)
    await press(/^Pay .* and book$/)
    await waitFor(() => expect(bookings()).toHaveLength(1))
    await screen.findByText(/already paid/)
    const paid = storage.getObject<OpenPayments>(openPaymentsOf(101))![purpose]!
    const paidAt = Date.now() - 25 * HOUR
    act(() => storage.setObject(openPaymentsOf(101), { [purpose]: { ...paid, paidAt } }))
    await press('Book')
    await waitFor(() => expect(bookings()).toHaveLength(2))
    await press('Book')
    await screen.findByText('You’re booked')
    expect(presentPaymentSheet).toHaveBeenCalledTimes(1)
  },
)

test('what was checked for one offer isn’t taken as checked for another that is opened above it', async () => {
  function Checks() {
    const [isChecked, setIsChecked] = useState(false)
    return <Button onPress={() => setIsChecked(true)}>{isChecked ? 'Checked' : 'Check'}</Button>
  }
  await startApp({ CustomBookingSummaryScreen: Checks })
  const first = slotAt(inHours(48)).params
  open('BookingSummary', { ...first, sessionId: 's1' })
  await press('Check')
  open('BookingSummary', first)
  await press('Check')
  act(() => rootNavigation.goBack())
  open('BookingSummary', { ...slotAt(inHours(50)).params, sessionId: 's1' })
  await screen.findByRole('button', { name: 'Checked' })
  act(() => rootNavigation.goBack())
  await screen.findByText('Dashboard')
})

test('the coverage sheet speaks of sessions in person and leads on where the country has both', async () => {
  const navigateToCoverageFlow = jest.fn()
  await openSummary(45, { navigateToCoverageFlow }, 'es_mobile')
  await press('See what my plan includes')
  await screen.findByText(/4 video sessions.*in person/)
  await press('Learn more')
  expect(navigateToCoverageFlow).toHaveBeenCalledTimes(1)
})

test('only calendars that take events are offered, and a failed entry says so', async () => {
  const createEvent = jest.fn().mockRejectedValueOnce(new Error('Full'))
  jest.mocked(ExpoCalendar.get as jest.Mock).mockResolvedValue({ createEvent })
  jest.mocked(getCalendars as jest.Mock).mockResolvedValue([
    { id: '1', title: 'Holidays', allowsModifications: false },
    { id: '2', title: 'Home', allowsModifications: true },
  ])
  await openSummary(45)
  await press('Book')

  for (const toast of [/couldn’t be added/, /added to your calendar/]) {
    await press('Add to my calendar')
    await screen.findByText('Home')
    expect(screen.queryByText('Holidays')).toBeNull()
    await press('Home')
    await screen.findByText(toast)
  }
  expect(createEvent).toHaveBeenLastCalledWith(
    expect.objectContaining({ url: expect.stringMatching(/session\/s3$/) }),
  )
})

const HOUR = 3_600_000
const inHours = (hours: number) => Math.floor(Date.now() / HOUR + hours) * HOUR
const diary = () => diaryOf(server.world)
const payments = () => server.requests.filter((request) => request.includes('stripe'))

/** What a page hands over, and what the clinic's diary holds of it. */
function slotAt(startsAt: number, medicalAdminId = 'ma-3') {
  const [startDate, endDate] = [startsAt, startsAt + 45 * 60_000].map((time) => new Date(time).toISOString())
  const session = { medicalAdminId, sessionType: 'therapy' } as const
  return {
    params: { ...session, availability: { startDate, endDate } },
    entry: { ...session, patientId: 101, startsAt, endsAt: startsAt + 45 * 60_000 },
  }
}

test.each([
  ['accepted', 4, /^Accept/],
  ['paid and accepted', 0, /^Pay .* and accept/],
])('an invitation that was moved is %s for its new time', async (_, remaining, button) => {
  jest.mocked(presentPaymentSheet).mockImplementation(async () => {
    await approve()
    return {} as never
  })
  await startApp()
  diary().creditsOf(101).remaining = remaining
  const { params, entry } = slotAt(new Date(Date.now() + 48 * HOUR).setHours(10, 0, 0, 0))
  const moved = slotAt(entry.startsAt + 29 * HOUR).entry
  const session = diary().add({ ...moved, status: 'pending' })
  open('BookingSummary', { ...params, sessionId: session.id })
  await screen.findByText(/has been moved/)
  await press(button)
  await screen.findByText(/You’re seeing .* 15:00/)
  expect(session.status).toBe('confirmed')
})

test('an invitation that is moved at the last moment isn’t accepted unseen, and one accepted elsewhere is an appointment', async () => {
  await startApp()
  const { params, entry } = slotAt(inHours(48))
  const session = diary().add({ ...entry, status: 'pending' })
  open('BookingSummary', { ...params, sessionId: session.id })
  await screen.findByRole('button', { name: /^Accept/ })
  Object.assign(session, slotAt(entry.startsAt + 2 * HOUR).entry)
  await press(/^Accept/)
  await screen.findByText(/has been moved/)
  expect(session.status).toBe('pending')

  Object.assign(session, { status: 'confirmed', confirmedAt: Date.now() })
  await act(() => queryClient.invalidateQueries())
  await screen.findByRole('button', { name: 'Add to my calendar' })
  expect(rootNavigation.getCurrentRoute()?.name).toBe('UpcomingSession')
})

test('nobody pays for a slot that has passed, or books an hour twice with another professional', async () => {
  await startApp()
  diary().creditsOf(101).remaining = 0
  open('BookingSummary', slotAt(inHours(-10)).params)
  await press(/^Pay .* and book/)
  await screen.findByText(/no longer free/)
  act(() => rootNavigation.goBack())

  const { params, entry } = slotAt(inHours(48))
  diary().add({ ...entry, medicalAdminId: 'ma-4' })
  open('BookingSummary', params)
  await press(/^Pay .* and book/)
  await screen.findByText('You’re booked')
  expect([payments(), bookings()]).toEqual([[], []])
})

test('a session isn’t cancelled on terms that have changed since the sheet was opened', async () => {
  await startApp()
  const session = diary().add({ ...slotAt(inHours(30)).entry, creditsSpent: 1 })
  open('BookingCancelSessionModal', { sessionId: session.id })
  await screen.findByText(/Cancelling is free: /)
  Object.assign(session, slotAt(inHours(20)).entry)
  await press('Yes, cancel the session')
  await screen.findByText(/it will count as used/)
  expect(session.status).toBe('confirmed')
  await press('Yes, cancel the session')
  await waitFor(() => expect(session.status).toBe('cancelled'))
})

test('a session that can’t be cancelled still stands, also where its id is a number', async () => {
  const { result } = renderApiHook(server, useCancelSessionWithPolicyMutation, { as: 101 })
  server.fault({ path: '/clinic/member_booking/sessions/42/cancel_with_policy', status: 422 })
  server.fault({ path: '/clinic/member_booking/sessions', body: [{ id: 42 }] })
  act(() => result.current.mutate('42'))
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 422 }))
})

test('a doctor’s consultation, which costs nothing, is free to cancel on its last day too', async () => {
  await startApp()
  const session = diary().add({ ...slotAt(inHours(20), 'ma-1').entry, sessionType: 'consultation' })
  open('BookingCancelSessionModal', { sessionId: session.id })
  await screen.findByText(/Cancelling is free: /)
})

const lastSlots = () =>
  freeStarts(server.world, server.world.state(clinicTeam).byId('ma-3'), 'therapy', 45).slice(-2) as [
    number,
    number,
  ]

/** Pays for a session and books it, but hears nothing of the booking. Gives its start, and that of a free slot. */
async function bookUnanswered() {
  await startApp()
  diary().creditsOf(101).remaining = 0
  const [first, second] = lastSlots()
  server.fault({ path: '/clinic/member_booking/therapists/*/book', method: 'POST', cut: 'after', times: 1 })
  jest.mocked(presentPaymentSheet).mockImplementation(async () => {
    await approve()
    // The line is still down when the list is asked.
    server.fault({ path: '/clinic/member_booking/sessions', method: 'GET', cut: 'before', times: 3 })
    return {} as never
  })
  open('BookingSummary', slotAt(first).params)
  await press(/^Pay .* and book/)
  await waitFor(() => expect(diary().sessions.some(({ startsAt }) => startsAt === first)).toBe(true))
  await waitFor(() => expect(screen.getByRole('button', { name: /book$/i })).toBeEnabled())
  act(() => rootNavigation.goBack())
  await screen.findByText('Dashboard')
  return [first, second] as const
}

test('a payment that has bought its session, whose answer was lost, doesn’t stop the next booking', async () => {
  const [, second] = await bookUnanswered()

  open('BookingSummary', slotAt(second).params)
  await press(/^Pay .* and book/)
  await screen.findByText('You’re booked')
  expect(diary().sessions.at(-1)).toMatchObject({ startsAt: second, status: 'confirmed' })
  expect(presentPaymentSheet).toHaveBeenCalledTimes(2)
})

test('a session whose booking went unanswered can be cancelled, and the next one is paid anew', async () => {
  const [first, second] = await bookUnanswered()

  const session = diary().sessions.find(({ startsAt }) => startsAt === first)!
  open('BookingCancelSessionModal', { sessionId: session.id })
  await press('Yes, cancel the session')
  await waitFor(() => expect(session.status).toBe('cancelled'))

  open('BookingSummary', slotAt(second).params)
  await press(/^Pay .* and book/)
  await screen.findByText('You’re booked')
})

test('an included session is booked although the list of sessions is down', async () => {
  await startApp()
  open('BookingSummary', slotAt(lastSlots()[1]).params)
  await waitFor(() => expect(screen.getByRole('button', { name: 'Book' })).toBeEnabled())
  server.fault({ path: '/clinic/member_booking/sessions', method: 'GET', status: 502 })
  await press('Book')
  await waitFor(() => expect(bookings()).toHaveLength(1))
})

test('a payment isn’t spent on a session that was booked without it', async () => {
  await startApp()
  diary().creditsOf(101).remaining = 0
  const { params, entry } = slotAt(inHours(48))
  const invitation = diary().add({ ...entry, status: 'pending' })
  jest.mocked(presentPaymentSheet).mockImplementation(async () => {
    await approve()
    // Meanwhile it is accepted on another phone.
    Object.assign(invitation, { status: 'confirmed', confirmedAt: Date.now() })
    return {} as never
  })
  open('BookingSummary', { ...params, sessionId: invitation.id })
  await press(/^Pay .* and accept/)
  await press('Done')

  const [start] = lastSlots()
  diary().add({ ...slotAt(start).entry, medicalAdminId: 'ma-4' })
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('Dashboard'))
  open('BookingSummary', slotAt(start).params)
  await screen.findByText(/already paid/)
  await press('Book')
  await screen.findByText('You’re booked')
  expect(bookings()).toEqual([])
})
