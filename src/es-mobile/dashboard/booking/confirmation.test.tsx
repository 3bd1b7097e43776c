import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { esFamilies } from '@local-server/es/families'
import { sampleDoctors } from '@local-server/es/network/sampleDoctors'
import { networkSlots } from '@local-server/es/network/slots'
import { leaveOut } from '@test/leanAnswers'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import EsApp from '../../EsApp'
import { PSYCHOLOGY } from '../doctors/specialties/specialties'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }

async function start(member: number, patient: string) {
  server.signIn(member)
  await renderApp(EsApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), slowly)
  const doctor = sampleDoctors.find(({ bookable_activities }) => bookable_activities)!
  const activityId = doctor.bookable_activities![0]!.id
  const free = server.world.state(networkSlots).free(activityId, { num_days: 7 }).at(-1)!
  // The clinic's hour, whatever the phone's time zone.
  const slot = { start: free.start.slice(0, 19), end: free.end.slice(0, 19) }
  const choose = async (name: string) => {
    act(() => rootNavigation.navigate('Booking', { doctorId: doctor.objectID, activityId, slot }))
    fireEvent.press((await screen.findAllByText(name, {}, slowly)).at(-1)!)
  }
  await choose(patient)
  server.fault({ path: `/users/${member}/bookings`, method: 'GET', status: 502 })
  return choose
}

const confirm = async () =>
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm the appointment' }, slowly))

test('an hour that this very appointment may have taken is never called taken', async () => {
  await start(6101, 'Marta')
  server.fault({ path: '/booking/reservation', method: 'POST', cut: 'after', times: 1 })
  const tries = () => server.requests.filter((request) => request === 'POST /booking/reservation')
  for (const count of [1, 2]) {
    await confirm()
    await waitFor(() => expect(tries()).toHaveLength(count), slowly)
    await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
    await screen.findByText(/Kivo didn’t answer/)
  }
  expect(screen.queryByText('This time is taken')).toBeNull()
})

test('nor is one that a visit has taken of which nobody knows whose it is', async () => {
  await start(6101, 'Andrés')
  leaveOut(['a relative’s visit'])
  server.fault({ path: '/users/6101/bookings', method: 'GET', delay: 0 })
  server.fault({ path: '/booking/reservation', method: 'POST', cut: 'after', times: 1 })
  await confirm()
  await screen.findByText(/Kivo didn’t answer/, {}, slowly)
  await confirm()
  await screen.findByText(/check whether the appointment shows under Health/, {}, slowly)
})

test('an hour that the member has taken for themselves is taken for their family', async () => {
  const choose = await start(6101, 'Marta')
  server.fault({ path: '/users/6101/bookings', method: 'GET', delay: 0 })
  await confirm()
  await screen.findByText('Appointment booked', {}, slowly)
  await choose('Andrés')
  await confirm()
  await screen.findByText('This time is taken', {}, slowly)
})

test('a refusal with another cause is told, although the appointments can’t be listed', async () => {
  await start(6102, 'Andrés')
  await confirm()
  await screen.findByText('We need your phone number', {}, slowly)
})

test('what the notice sends again is told as refused, not as done', async () => {
  await start(6102, 'Andrés')
  server.fault({ path: '/booking/reservation', method: 'POST', status: 502, hold: 'answer', times: 1 })
  await confirm()
  await waitFor(() => expect(server.requests).toContain('POST /booking/reservation'), slowly)
  act(() => rootNavigation.navigate('Profile'))
  await server.control('/release/answer')
  fireEvent.press(await screen.findByText('Try again', {}, slowly))
  await screen.findByText('We couldn’t book', {}, slowly)
  expect(screen.queryByText('Done.')).toBeNull()
})

test('a booking with another doctor never returns to the first one', async () => {
  server.signIn(6102)
  await renderApp(EsApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), slowly)
  const doctors = sampleDoctors.filter(({ bookable_activities }) => bookable_activities)
  for (const [index, name] of ['Elena Ortega', 'Sara Navarro'].entries()) {
    const doctor = doctors[index]!
    const activityId = doctor.bookable_activities![0]!.id
    const slot = server.world.state(networkSlots).free(activityId, { num_days: 7 }).at(-1)
    act(() => rootNavigation.navigate('Booking', { doctorId: doctor.objectID, activityId, slot }))
    fireEvent.press((await screen.findAllByText('Andrés', {}, slowly)).at(-1)!)
    await screen.findAllByText(new RegExp(name), {}, slowly)
  }
})

test('whoever books a psychologist reads beforehand until when they can cancel', async () => {
  server.signIn(6101)
  await renderApp(EsApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), slowly)
  const doctor = sampleDoctors.find(({ bookable_activities: all }) => all?.[0]?.specialty === PSYCHOLOGY)!
  const slot = server.world
    .state(networkSlots)
    .free(doctor.bookable_activities![0]!.id, { num_days: 7 })
    .at(-1)
  // Nobody asks for the specialty of a doctor who has one.
  act(() => rootNavigation.navigate('Booking', { doctorId: doctor.objectID, slot }))
  fireEvent.press((await screen.findAllByText('Marta', {}, slowly)).at(-1)!)
  await screen.findByText(/less than 48 hours ahead/, {}, slowly)
})

test('a child with a parent’s name is told apart until the end', async () => {
  server.world.state(esFamilies).byId(6103)!.user.firstName = 'Andrés'
  await start(6101, 'Andrés (2016)')
  await screen.findByText('For Andrés (2016)', {}, slowly)
  act(() => rootNavigation.navigate('Authorizations'))
  fireEvent.press(await screen.findByText(/^Extirpacion/, {}, slowly))
  fireEvent.press((await screen.findAllByText('Andrés (2016)', {}, slowly)).at(-1)!)
  await screen.findByText(/^Extirpacion.* · Andrés \(2016\)$/, {}, slowly)
})
