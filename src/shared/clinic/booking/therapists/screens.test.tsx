/*
 * Runs whole booking paths through the real screens against a local server, from an entry to the
 * params that reach the summary. A small parent component supplies the configuration and the
 * family, and helpers open a route, press texts in turn and read the result. Tests bend single
 * answers, by a mock for the family and by server faults for the rest, to reach the rarer states.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { freeStarts } from '@local-server/common/clinic/booking/slots'
import { clinicTeam } from '@local-server/common/clinic/team'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { KivoFrApps, queryClient, useApiQuery } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { ErrorScreen, type PageErrorProps } from '@/shared/common-mobile/screens/ErrorScreen'
import { ClinicConfigurationContext } from '../../ClinicConfiguration'
import { medicalTeam } from '../../team/feature'
import { BookingConfigurationContext } from '../BookingConfiguration'
import { clinicBooking } from '../feature'
import { bookingSlots } from '../slots/feature'
import { bookingTherapists } from './feature'

const server = withLocalServer()
const zoe = { appUserId: '103', firstName: 'Zoé', lastName: 'Moreau' }
/**
 * By default the family has one child. Tests replace the answer to get an empty family or a
 * failure.
 */
const askForChildren = jest.fn(async () => [zoe])
/**
 * Matches a text that is nothing but a time, such as "09:00", so titles that contain a time aren't
 * pressed by mistake.
 */
const HOUR = /^\d\d:\d\d$/
const SLOTS = '/clinic/member_booking/therapists/*/availabilities'
const configuration = {
  app: KivoFrApps.KivoInsurance,
  urlScheme: 'test://',
  isOrientationEnabled: true,
  navigateToPrivacyPolicy() {},
}

/**
 * The props are spread last, so a label given by the page wins over "Try again".
 */
const Failure = (props: PageErrorProps) => <ErrorScreen buttonLabel="Try again" {...props} />

/** Of a parent. */
function ClinicBooking() {
  const children = useApiQuery(['children'], () => askForChildren(), {
    shape: [{ appUserId: 'string', firstName: 'string', lastName: 'string' }],
  })
  // The three kinds of session share one query, so a failure or a retry counts for all of them.
  const usersToBookFor = { consultation: children, therapy: children, orientation: children }
  return (
    <ClinicConfigurationContext value={configuration}>
      <BookingConfigurationContext
        value={{ emergencyNumbers: [], exitScreenName: 'Dashboard', usersToBookFor }}
      >
        <Stack />
      </BookingConfigurationContext>
    </ClinicConfigurationContext>
  )
}

/** In an app of three languages that offers orientation. */
async function open(name: string, params: object) {
  server.signIn(101)
  // The summary is replaced by a plain screen, because the tests only read the params it was
  // opened with.
  const routes = {
    ClinicBooking: screenOf(ClinicBooking),
    BookingSummary: { load: screenSaying('Summary'), in: 'ClinicBooking' },
  }
  const features = [{ routes }, medicalTeam, clinicBooking, bookingTherapists, bookingSlots]
  await renderApp(testApp(features, { locales: ['fr-FR', 'nl-FR', 'en-FR'], ErrorScreen: Failure }))
  // Waits until the first screen is shown, so the navigation is there before it is used.
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate(name, params))
}

async function press(...texts: (string | RegExp)[]) {
  // Waits for each text before pressing it, and takes the last match: of many hours, that is the
  // last one on screen.
  for (const text of texts) fireEvent.press((await screen.findAllByText(text)).at(-1)!)
}

async function summary() {
  await screen.findByText('Summary')
  // Read after the summary has appeared, since before that the current route would be an earlier
  // step.
  return rootNavigation.getCurrentRoute()?.params
}

// Each row gives the entry, the presses that follow, the question expected and the professional
// who must end up in the booking. The last row enters for therapy and crosses over to orientation
// by its card.
test.each([
  ['consultation', ['Dutch'], 'Who is this consultation for?', /^ma-1$/],
  ['therapy', ['Salomé Vidal', 'Book a session', '60 minutes'], 'Who is this session for?', /^ma-3$/],
  // Marc, ma-4, speaks no English.
  ['orientation', ['Choose a slot'], 'Who is this session for?', /^ma-3$/],
  ['therapy', ['Not sure who to choose?', 'Choose a slot'], 'Who is this session for?', /^ma-3$/],
])(
  'a parent who enters for %s and presses %j is asked whom it is for',
  async (sessionType, way, question, id) => {
    await open('BookingEntrypoint', { sessionType })
    await press(...way)
    await screen.findByRole('heading', { name: question })
    await press('Zoé Moreau', HOUR)
    expect(await summary()).toMatchObject({ medicalAdminId: expect.stringMatching(id), bookedForUser: zoe })
  },
)

test('who comes back to choose themself books for nobody else, and Back never meets the entry', async () => {
  // A family that can't be loaded isn't one without children.
  askForChildren.mockRejectedValueOnce(new Error())
  await open('BookingEntrypoint', { sessionType: 'consultation' })
  // The single rejection is used up by the first load, so "Try again" gets the child and the
  // question can be answered.
  await press('French', 'Try again', 'Zoé Moreau')
  await screen.findAllByText(HOUR)
  act(() => rootNavigation.goBack())
  await press('For me', HOUR)
  // The child chosen before must be gone from the params, not merely hidden.
  expect(await summary()).toMatchObject({ sessionType: 'consultation', bookedForUser: undefined })

  // Four steps lead from the summary back to the dashboard. An entry left in the stack would take
  // one more, and the test would end on it.
  for (let steps = 4; steps > 0; steps--) act(() => rootNavigation.goBack())
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Dashboard')
})

test('a therapist who is free for one length only names its price, and isn’t asked about the length', async () => {
  // Without children there is nobody else to book for, so the path has no such question.
  askForChildren.mockResolvedValueOnce([])
  const path = '/clinic/member_booking/therapists/t3/next_availability'
  // One request for the next availability is answered with null and later ones normally, which
  // leaves a single length with free slots.
  server.fault({ path, body: null, times: 1 })
  await open('TherapistProfile', { therapistId: 'ma-3' })
  // It takes two of the plan's sessions, and one is left.
  await screen.findByText('From €90 per session')
  await press('Book a session')
  await screen.findByText('60 minutes with Salomé Vidal')
  await screen.findAllByText(HOUR)
  // The skipped question about the length still has to leave its mark in the params.
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({ forceSameLengthSlot: true })
})

test.each([
  ['BookingEntrypoint', { sessionType: 'consultation' }, 'French'],
  ['TherapistProfile', { therapistId: 'ma-3' }, 'Book a session'],
])('%s leads to the slots of a kind of session that names no lengths', async (name, params, way) => {
  askForChildren.mockResolvedValueOnce([])
  // An empty configuration list names no lengths. Both ways must go on to the slots with that, not
  // stop at an error.
  server.fault({ path: '/clinic/member_booking/session_configurations', body: [] })
  await open(name, params)
  await press(way)
  await screen.findByText(/^\d+ minutes with/)
  await press(HOUR)
  await summary()
})

test('stale slots give way to a loader, and only a fresh empty answer says that nothing is free', async () => {
  // Set for good and not just once, because invalidating all queries below asks for the family
  // again.
  askForChildren.mockResolvedValue([])
  const NOTHING_FREE = 'No free slots at the moment'
  await open('AvailabilitiesSelection', {
    medicalAdminIds: ['ma-3'],
    sessionType: 'therapy',
    sessionDuration: 45,
  })
  await screen.findAllByText(HOUR)
  // The next answer for slots is held back until its release, which keeps the screen between stale
  // and fresh data for as long as the test needs.
  server.fault({ path: SLOTS, hold: 'slots', body: [] })
  // The void keeps act from receiving a promise; otherwise it would wait for the refetch that is
  // being held.
  act(() => void queryClient.invalidateQueries())
  await waitFor(() => expect(screen.queryAllByText(HOUR).length).toBe(0))
  // Checked while the answer is still held: no slots on screen doesn't yet mean that none are
  // free.
  expect(screen.queryByText(NOTHING_FREE)).toBeNull()

  await server.control('/release/slots')
  await screen.findByText(NOTHING_FREE)
})

test('slots that open for a doctor while a therapist’s are open begin with the doctor’s first free day', async () => {
  const therapist = { medicalAdminIds: ['ma-4'], sessionType: 'therapy', bookedForUser: null }
  const doctor = { medicalAdminIds: ['ma-1'], sessionType: 'consultation', bookedForUser: null }
  await open('AvailabilitiesSelection', therapist)
  await screen.findAllByText(HOUR)
  // The same route is opened again with other params, while the therapist's slots are still in the
  // stack.
  act(() => rootNavigation.navigate('AvailabilitiesSelection', doctor))
  await screen.findByText(/Agnès Fabre$/)
  await press(HOUR)
  // Worked out from the server's own data, so the expected day follows its clock and isn't a fixed
  // date.
  const [first] = freeStarts(server.world, server.world.state(clinicTeam).byId('ma-1'), 'consultation', 30)
  // The first ten characters of the ISO text are the day, as in "2027-01-05", and the booked start
  // must begin with them.
  const day = new Date(first!).toISOString().slice(0, 10)
  expect(await summary()).toMatchObject({ availability: { startDate: expect.stringMatching(`^${day}`) } })
})
