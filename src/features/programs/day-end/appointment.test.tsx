/*
 * Plays the talk after a day through the programme's own routes, with small pages for the space,
 * the free hours and the conversation. The tests press their way from the space to the talk, then
 * book or write, and read the outcome from the "Talk:" line of the space, which shows the state in
 * the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Button, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { byPatient, clinicConversations } from '@local-server/common/clinic/conversations'
import { clinicPatients } from '@local-server/common/clinic/patients'
import { frMembers } from '@local-server/fr/members'
import { programApp } from '@test/programs'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { callbacksOf } from '@/shared/common-mobile/navigation/callbacks'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { programFeatures } from '../features'
import { healthProgramActions, useHealthProgramSelector } from '../state/healthPrograms'
import type { ProgramScreen } from '../typed'

const server = withLocalServer()
/**
 * The event's slug is also the key under which `Space` reads its state.
 */
const talk = { programSlug: 'back-pain', eventSlug: 'talk' }

/** The page from which the member comes, with what is known of the talk. */
function Space({ navigation: { navigate } }: ProgramScreen<'SpaceScreen'>) {
  const dispatch = useDispatch()
  const state = useHealthProgramSelector(({ healthPrograms }) => healthPrograms['back-pain'])
  useEffect(() => {
    // The day that it follows was done today, so the next one is still closed.
    const done = { taskStatus: 'done', firstTaskActivityDate: new Date().toISOString() } as const
    // The current day and the finished task `t-5` belong together. The assigned coach `ma-2` is
    // the one whose hours the booking test opens.
    const updatedFields = {
      status: 'enrolled',
      currentDay: 5,
      taskStates: { 't-5': done },
      assignedCoachMedicalAdminId: 'ma-2',
    } as const
    dispatch(healthProgramActions.sync({ programSlug: 'back-pain', updatedFields }))
  }, [dispatch])
  return (
    <>
      <Text>{`Talk: ${state?.eventStates.talk ?? 'open'}`}</Text>
      <Button title="Open" onPress={() => navigate('HealthProgramPostExerciseAppointment', talk)} />
      <Button title="All days" onPress={() => navigate('HealthProgramSummary', talk)} />
    </>
  )
}

/**
 * Stands where the member picks an hour. Its title lists whose hours were asked for, so "Hours of
 * ma-2" shows that no other coach was passed on. Pressing it reports a booking through the
 * callbacks named in the route.
 */
function Slots({ route }: ProgramScreen<'AvailabilitiesSelection'>) {
  const { medicalAdminIds, callbacks } = route.params
  const availability = { startDate: '2026-03-10T08:00:00Z' } as never
  const book = () => callbacksOf(callbacks)?.onBooked({ medicalAdminId: 'ma-2', availability })
  return <Button title={`Hours of ${medicalAdminIds.join()}`} onPress={book} />
}

/**
 * The sign-in and the page to open come before the render, so that the app starts with both.
 * `title` chooses the button of the space to press.
 */
async function open(title = 'Open') {
  server.signIn(101)
  openLater('SpaceScreen')
  const app = programApp([
    ...programFeatures,
    {
      routes: {
        SpaceScreen: screenOf(Space),
        AvailabilitiesSelection: screenOf(Slots),
        MedicalConversation: screenOf(() => <Text>Conversation</Text>),
      },
    },
  ])
  await renderApp(app)
  fireEvent.press(await screen.findByText(title))
}

// The last column is the number of proactive conversations requested: 1 with a date of consent, 0
// with null.
test.each([
  ['writes the hour', '2024-02-01T10:00:00', 1],
  ['writes nothing to who has refused medical messages', null, 0],
])('a talk with the coach is done once it is booked, and the coach %s', async (_, consentedAt, messages) => {
  server.world.state(frMembers).byId(101)!.user.hasGivenConsentForClinicAt = consentedAt
  // Without an open hour the talk offers no booking, as the next test shows.
  await server.control('/clinic/bookings/open', { medicalAdminId: 'ma-2' })
  await open()
  fireEvent.press(await screen.findByText('Book a session'))
  fireEvent.press(await screen.findByText('Hours of ma-2'))
  expect(await screen.findByText('Talk: done')).toBeOnTheScreen()
  // The booking leads back to the talk, which takes the page of hours away; the talk then finds
  // its event completed and closes too.
  await waitFor(() => expect(screen.queryByText('Write to Noé')).toBeNull())
  expect(screen.queryByText('Hours of ma-2')).toBeNull()
  // Counts anew on each call, so that `waitFor` sees requests which arrive late.
  const written = () => server.requests.filter((one) => one.endsWith('/create_proactive_conversation'))
  await waitFor(() => expect(written()).toHaveLength(messages))
})

// `isLate` moves the refetch to after the return. Before it, the talk is completed while covered
// and closes on focus; after it, the talk already has the focus and closes as soon as it learns of
// the message.
test.each([
  ['before', false],
  ['after', true],
])(
  'a talk without a free hour is done once there is a message, heard of %s the return',
  async (_, isLate) => {
    await open()
    const write = async () => {
      fireEvent.press(await screen.findByText('Write to Noé'))
      expect(await screen.findByText('Conversation')).toBeOnTheScreen()
    }
    await write()
    expect(screen.queryByText('Book a session')).toBeNull()
    // The first visit ends without a message, so the talk must still be there and offer to write
    // again.
    act(() => rootNavigation.goBack())
    await write()

    const patient = server.world.state(clinicPatients).all.find(({ accountId }) => accountId === 101)!
    const conversations = server.world.state(clinicConversations)
    const subject = { specialty: 'physiotherapy', topic: 'muscle_joint_pain' } as const
    // A new conversation with words from the patient changes the joined message times, which is
    // what the talk compares with its snapshot.
    conversations.add(conversations.open({ patient, ...subject }), byPatient(patient))
    if (!isLate) await act(() => queryClient.refetchQueries())
    act(() => rootNavigation.goBack())
    if (isLate) await act(() => queryClient.refetchQueries())
    expect(await screen.findByText('Talk: done')).toBeOnTheScreen()
    expect(screen.queryByText('Write to Noé')).toBeNull()
  },
)

// Enters through the summary instead of the space's direct button. The talk hasn't been completed,
// so the path still has a button for it, which leads to the same page.
test('a talk that was put off waits on the path of days, until it has taken place', async () => {
  await open('All days')
  fireEvent.press(await screen.findByRole('button', { name: 'Online consultation' }))
  fireEvent.press(await screen.findByText('Write to Noé'))
  expect(await screen.findByText('Conversation')).toBeOnTheScreen()
})
