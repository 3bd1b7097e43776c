import { runInThisContext } from 'node:vm'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import * as kit from 'expo-notifications'
import { useEffect, useState } from 'react'
import { Text } from 'react-native'
import type { QueryClient } from '@tanstack/react-query'
import { frMembers } from '@local-server/fr/members'
import { ClinicProvider } from '@test/clinic'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useApiSdk } from '@/api-sdk/core'
import { healthProgramReducer } from '@/features/programs/state/healthPrograms'
import { delay } from '@/foundation/delay'
import { forgetMember } from '@/foundation/signOut'
import { translator } from '@/foundation/texts'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { outbox } from '../conversation/outbox'
import { healthConsent } from './feature'
import { nextTime, scheduleReminder } from './reminder'
import { renewalDue } from './renewal'
import { awaitConsent, NO_CONSENT, useConsentCaller } from './results'
import { useAskClinicConsent } from './useAskClinicConsent'

const { phone } = jest.requireMock('expo-notifications')
jest.setTimeout(60_000)
const server = withLocalServer()
// Jest's `process` is a copy: only the real one moves the time zone.
const { env } = runInThisContext('process') as NodeJS.Process
const zoneBefore = env.TZ ?? Intl.DateTimeFormat().resolvedOptions().timeZone
afterEach(() => void (env.TZ = zoneBefore))
const onComplete = jest.fn()

const held: { queryClient?: QueryClient } = {}

function Caller() {
  const { queryClient } = useApiSdk()
  useEffect(() => void (held.queryClient = queryClient))
  const callerId = useConsentCaller((result) => onComplete(result))
  const ask = useAskClinicConsent((params) => rootNavigation.navigate('HealthServicesConsentModal', params))
  const [answers, setAnswers] = useState<boolean[]>([])
  return (
    <>
      <Text onPress={() => rootNavigation.navigate('HealthServicesConsent', { callerId, canSkip: true })}>
        Start
      </Text>
      <Text onPress={() => ask().then((answer) => setAnswers((all) => [...all, answer]))}>Ask</Text>
      <Text>{`Answers: ${answers}`}</Text>
    </>
  )
}

const press = async (text: string) => void fireEvent.press(await screen.findByText(text))
const posted = () => server.requests.filter((line) => line.endsWith('_consent'))

async function start() {
  onComplete.mockClear()
  server.signIn(140)
  const { store } = testApp()
  await renderApp(
    testApp([healthConsent, { routes: { HealthTab: screenOf(Caller) } }], {
      // A refusal ends the programmes' reminders.
      store: { ...store, reducers: { ...store.reducers, healthPrograms: healthProgramReducer } },
      Provider: ClinicProvider,
    }),
  )
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('HealthTab'))
}

test.each([
  ['2024-02-01T10:00:00', '2024-02-02', true],
  ['2024-02-01T10:00:00', '2024-02-01', false],
  ['2024-02-01T10:00:00', '2024-02-01T10:00:00Z', false],
  ['2024-02-01T10:00:00', 'soon', false],
  ['2024-02-01T10:00:00', undefined, false],
  [null, '2024-02-02', false],
  ['2024-02-01T10:00:00', '2024-02-04', false],
])('a consent of %s, with %s as the earliest date, must be renewed: %s', (givenAt, minDate, isRequired) => {
  expect(renewalDue(givenAt, minDate, '2024-02-03')).toBe(isRequired ? minDate : undefined)
})

test.each([
  ['later today', '2026-06-10T18:30', '2026-06-10T18:30'],
  ['of the present minute', '2026-06-10T09:15', '2026-06-11T09:15'],
  ['chosen in a sheet that was opened yesterday', '2026-06-09T08:00', '2026-06-11T08:00'],
])('a time %s gives a reminder that is still to come', (_, chosen, due) => {
  expect(new Date(nextTime(new Date(chosen), +new Date('2026-06-10T09:15:20')))).toEqual(new Date(due))
})

test('a refusal drops the reminder that was set before', async () => {
  await start()
  await scheduleReminder(new Date(), 'kivomobile://', translator())
  expect(phone.scheduled.size).toBe(1)
  act(() => rootNavigation.navigate('HealthServicesConsent', { callerId: 'onboarding' }))
  await press('choose my consents')
  fireEvent.press(await screen.findByRole('switch', { name: /^Prevention/, checked: true }))
  await press('Confirm my choices')
  await waitFor(() => expect(phone.scheduled.size).toBe(0))
})

test('when the clocks change overnight, the reminder keeps its hour', () => {
  env.TZ = 'Europe/Paris'
  const [chosen, now] = ['2026-03-28T08:05', '2026-03-28T09:00'].map((text) => new Date(text))
  expect(new Date(nextTime(chosen!, now!.getTime())).toISOString()).toBe('2026-03-29T06:05:00.000Z')
})

test('"Later" asks for the permission, schedules the reminder, and the sign-out drops it', async () => {
  phone.status = 'undetermined'
  await start()
  await press('Start')
  await press('Later')
  await press('Turn on notifications')

  jest.spyOn(kit, 'scheduleNotificationAsync').mockRejectedValueOnce(new Error('Refused'))
  await press('Set the reminder')
  await screen.findByText('We couldn’t set the reminder. Try again.')
  expect(onComplete).not.toHaveBeenCalled()

  await press('Set the reminder')
  await waitFor(() => expect(onComplete.mock.calls).toEqual([[NO_CONSENT]]))
  const [{ content, trigger }] = phone.scheduled.values()
  expect(content.data).toEqual({
    name: 'prevention_assessment_reminder',
    redirect_deep_link: 'kivomobile://prevention_assessment?is_post_onboarding=true',
    local: 'true',
  })
  expect(trigger).toMatchObject({ type: 'date', channelId: 'prevention_assessment' })
  expect((trigger.date - Date.now()) / 3_600_000).toBeCloseTo(24, 1)
  expect(posted()).toEqual([])

  await act(forgetMember)
  expect(phone.scheduled.size).toBe(0)
})

test('the main button reports only what the server has stored', async () => {
  await start()
  await press('Start')
  server.fault({ path: '/users/140/prevention_consent', status: 400, times: 1 })
  await press('Agree and start')
  await screen.findByText('We couldn’t save your choice. Try again.')
  expect(onComplete).not.toHaveBeenCalled()

  await press('Agree and start')
  await waitFor(() =>
    expect(onComplete.mock.calls).toEqual([
      [{ hasGivenConsentForPrevention: true, hasGivenConsentForClinic: false }],
    ]),
  )
  expect(posted().join()).not.toContain('medical_chat')
})

test('a refusal is questioned: the member chooses anew, then leaves without the caller going on', async () => {
  await start()
  await press('Start')
  server.fault({ path: '/users/140/prevention_consent', status: 200, body: {} })
  await press('choose my consents')
  fireEvent.press(await screen.findByRole('switch', { name: /^Prevention/, checked: true }))
  await press('Confirm my choices')
  await press('Look at my choices again')
  // Whoever now confirms in a hurry still refuses.
  await screen.findByRole('switch', { name: /^Prevention/, checked: false })
  await press('Confirm my choices')
  await press('Yes, carry on without it')
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('HealthTab'))
  expect(onComplete).not.toHaveBeenCalled()

  // The big button gives nothing by the way any more.
  const count = posted().length
  await press('Start')
  await press('Agree and start')
  fireEvent.press(await screen.findByRole('switch', { name: /^Prevention/, checked: false }))
  expect(posted()).toHaveLength(count)
  await press('Confirm my choices')
  await waitFor(() =>
    expect(onComplete.mock.calls).toEqual([[{ ...NO_CONSENT, hasGivenConsentForPrevention: true }]]),
  )
})

test('who refuses prevention alone and looks at their choices again sees both', async () => {
  await start()
  const params = { callerId: 'onboarding', showClinic: true }
  act(() => rootNavigation.navigate('HealthServicesConsent', params))
  await press('choose my consents')
  fireEvent.press(await screen.findByRole('switch', { name: /^Prevention/, checked: true }))
  await press('Confirm my choices')
  await press('Look at my choices again')
  await screen.findByRole('switch', { name: /^Prevention/, checked: false })
  await screen.findByRole('switch', { name: /^Medical chat/, checked: true })
})

test('a sheet that is taken away answers no, and so does a consent that is still on its way and then fails', async () => {
  await start()
  await press('Ask')
  server.fault({ path: '/users/140/medical_chat_consent', status: 400, hold: 'consent' })
  await press('Confirm my choices')
  await waitFor(() => expect(posted()).toHaveLength(1))
  act(() => rootNavigation.goBack())
  await screen.findByText('Answers: false')

  await press('Ask')
  await act(() => server.control('/release/consent'))
  await screen.findByText('Answers: false,false')
})

test('medical messages that were refused stay so in the next sheet, until the member switches them on', async () => {
  await start()
  const messages = (checked: boolean) => screen.findByRole('switch', { name: /^Medical chat/, checked })
  await press('Ask')
  expect(screen.queryByRole('switch', { name: /^Prevention/ })).toBeNull()
  fireEvent.press(await messages(true))
  await press('Confirm my choices')
  await screen.findByText('Answers: false')

  await press('Ask')
  await messages(false)
  await screen.findByText(/can’t write to the medical team/)
  await press('Confirm my choices')
  await screen.findByText('Answers: false,false')

  await press('Ask')
  fireEvent.press(await messages(false))
  await press('Confirm my choices')
  await screen.findByText('Answers: false,false,true')
  expect(posted().join()).not.toContain('prevention')
})

test('while nobody can tell which consents are given, the terms name all that the press gives', async () => {
  server.fault({ path: '/users/140', method: 'GET', status: 400 })
  await start()
  act(() => rootNavigation.navigate('HealthServicesConsent', { callerId: 'onboarding', showClinic: true }))
  await screen.findByText(/for prevention and the medical chat/)
})

test('the press gives no more than the terms name, though another phone has withdrawn a consent since', async () => {
  const member = server.world.state(frMembers).byId(140)
  if (member) member.user.hasGivenConsentForClinicAt = '2026-01-05T10:00:00Z'
  await start()
  await screen.findByText('Start')
  act(() => rootNavigation.navigate('HealthServicesConsent', { callerId: 'onboarding', showClinic: true }))
  await screen.findByText(/for prevention\. /)
  if (member) member.user.hasGivenConsentForClinicAt = null
  await act(() => held.queryClient!.invalidateQueries().then(() => delay(10)))
  awaitConsent('onboarding', onComplete)
  await press('Agree and start')
  await waitFor(() => expect(onComplete).toHaveBeenCalled())
  expect(posted()).toEqual(['POST /users/140/prevention_consent'])
})

test('who has their conversations deleted leaves no unsent message behind', async () => {
  const user = { _id: 'malik', authorType: 'user' } as const
  const unsent = { _id: 'm-1', text: 'My question', createdAt: new Date(), error: true, user }
  outbox.add(unsent, { medicalConversationId: 'mc-1' })
  await start()
  act(() => rootNavigation.navigate('HealthServicesConsentWithdrawModal', { service: 'clinic' }))
  fireEvent.press(await screen.findByRole('switch', { name: /^Delete my data too/ }))
  await press('Turn off the medical chat')
  await waitFor(() => expect(outbox.read('mc-1')).toEqual([]))
})
