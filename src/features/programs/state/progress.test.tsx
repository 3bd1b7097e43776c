/*
 * Runs the programme's hooks in a test app against a local server and checks the state, the
 * requests and the analytics events that come of it. `Reader` calls the hooks and leaves their
 * latest result in `now`, through which the tests both act and look. `beforeEach` brings member
 * 101 to day 3 with daily reminders, waits for the sync to come to rest and then empties the lists
 * of requests and events, so that a test sees what it caused itself. What depends on the server is
 * awaited with `waitFor`, `isOnDay` or `inStep`.
 */
import { act, waitFor } from '@testing-library/react-native'
import { useEffect, useReducer, type ReactNode } from 'react'
import { programProgress } from '@local-server/fr/health-programs/healthPrograms'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import type { HealthProgramProgress } from '@/api-sdk/fr/healthPrograms'
import { useCurrentUserQuery, useUserQuery } from '@/api-sdk/fr/profile/user'
import { analytics } from '@/platform/analytics'
import { appState } from '@/platform/appState'
import { changeLocale } from '@/foundation/texts'
import { HealthProgramsInStep } from '@/fr-mobile/gate/HealthProgramsInStep'
import { preferencesReducer, preferencesShape } from '@/shared/common-mobile/store/preferences'
import { healthExerciseReducer } from '../exercises/healthExercises'
import { useExerciseStatus } from '../exercises/useExerciseStatus'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramWithSlug } from '../program/useProgramWithSlug'
import { useProgramStatus } from '../program/useProgramStatus'
import { EVERY_DAY } from '../reminders/planReminders'
import { useChooseReminders } from '../reminders/useChooseReminders'
import { usePreferredReminderTime } from '../reminders/usePreferredReminderTime'
import { healthProgramReducer, useHealthProgramSelector } from './healthPrograms'
import { useActiveTask } from './useActiveTask'
import { useProgramDebugUtils } from './useProgramDebugUtils'
import { useProgressOnThisPhone } from './useProgressOnThisPhone'
import { useQuitProgram } from './useQuitProgram'
import { useTaskStatus } from './useTaskStatus'

const local = withLocalServer()
const sent = jest.spyOn(analytics, 'send')
const appStates = jest.spyOn(appState, 'current').mockReturnValue('active')
/**
 * Catches the listeners that the app registers, so that `become` can call them.
 */
const watchers = jest.spyOn(appState, 'onChange')

/**
 * Joins the results of the hooks into one object, so that one component serves all tests. If two
 * of the spread hooks returned the same key, the later one would win.
 */
function useProgram(program: FullHealthProgram) {
  return {
    program,
    state: useHealthProgramSelector(({ healthPrograms }) => healthPrograms[program.slug]),
    status: useProgramStatus().getProgramStatus(program),
    doneExercises: Object.keys(useExerciseStatus().doneExercises),
    active: useActiveTask(program),
    ...useTaskStatus(program),
    ...useQuitProgram(program),
    ...usePreferredReminderTime(program),
    chooseReminders: useChooseReminders(program),
    hasConsent: useCurrentUserQuery().data?.hasGivenConsentForPrevention,
    testers: useProgramDebugUtils(program),
    ...useProgressOnThisPhone([program]),
  }
}

let now: ReturnType<typeof useProgram>
let dayWhenKnown: number | undefined
function Reader({ program }: { program: FullHealthProgram }) {
  const latest = useProgram(program)
  // Without a dependency list this runs after every render, so after an `act` `now` holds the new
  // state and fresh callbacks. An object kept from before the `act` would be out of date.
  useEffect(() => {
    now = latest
    // Keeps the first day seen while the progress counted as known, so that a wrong early value
    // isn't covered up by the right one later.
    if (now.progress === 'known') dayWhenKnown ??= now.state?.currentDay
  })
  return null
}

let startAgain = () => {}
/**
 * A new `key` makes React unmount `HealthProgramsInStep` and mount it afresh. That stands for a
 * new start of the app, while the store and `Reader` stay as they are.
 */
function Provider({ children }: { children: ReactNode }) {
  const program = useProgramWithSlug('back-pain')
  const [starts, start] = useReducer((count: number) => count + 1, 0)
  useEffect(() => void (startAgain = start), [])
  return (
    <>
      <HealthProgramsInStep key={starts} />
      {program && <Reader program={program} />}
      {children}
    </>
  )
}

const app = testApp([], {
  Provider,
  useFlagsQuery: useFeatureFlagsQuery,
  store: {
    key: 'testRoot',
    reducers: {
      preferences: preferencesReducer,
      healthPrograms: healthProgramReducer,
      healthExercises: healthExerciseReducer,
    },
    saved: { preferences: preferencesShape },
  },
})

/**
 * Days count from 1 and the list from 0.
 */
const task = (day: number) => now.program.tasks[day - 1]!
/**
 * Cuts the 15 characters of `health_program_`, so `health_program_task_done` reads `task_done`.
 * Other calls become `[]`, which `flatMap` drops.
 */
const events = () =>
  sent.mock.calls.flatMap(([call]) =>
    call.type === 'track' && call.event.startsWith('health_program') ? call.event.slice(15) : [],
  )
const syncs = () => local.requests.filter((request) => request.includes('/health_programs/'))
const isOnDay = (day: number) => waitFor(() => expect(now.state?.currentDay).toBe(day))
/**
 * At rest means that the last change and the last sync bear the same date and no query is under
 * way. Two missing dates are equal as well, so there must be a state first: `beforeEach` waits for
 * day 3 before it calls this.
 */
const inStep = () =>
  waitFor(() => {
    expect(now.state?.syncedAt).toBe(now.state?.updatedAt)
    expect(queryClient.isFetching()).toBe(0)
  })

// The server gets its member, progress and delays before the app is rendered, so that the first
// requests already meet them. Clearing comes last, or events of this preparation would count as
// the test's own.
beforeEach(async () => {
  now = {} as typeof now // that of the test before
  dayWhenKnown = undefined
  local.signIn(101)
  local.world.state(programProgress).override(101, { programSlug: 'back-pain' })
  // Two slow answers leave time for renders before the progress has arrived.
  local.fault({ path: '/health_programs/sync', delay: 50, times: 2 })
  await renderApp(app)
  await isOnDay(3)
  // Months count from 0, so this is 1 January; the reminders are to come at 18:30.
  act(() => void now.chooseReminders(EVERY_DAY, new Date(2026, 0, 1, 18, 30)))
  await inStep()
  local.requests = []
  sent.mockClear()
})

test('a day’s task is finished, made up for and sent, and the next one waits for tomorrow', async () => {
  expect(now.active).toMatchObject({ task: { id: 't-3' }, taskStatus: 'not-started' })
  act(() => now.updateTaskStatus(task(3), 'pending'))
  act(() => now.updateTaskStatus(task(3), 'done'))
  // The finished task stays the active one, while `t-5` shows as locked.
  expect(now.active).toMatchObject({ task: { id: 't-3' }, lockedTask: { id: 't-5' } })
  expect(now.doneExercises).toEqual(['b-1'])

  // A day that was left open can still be made up for, and yields a `day_completed` and a new plan
  // of its own.
  act(() => now.updateTaskStatus(task(1), 'skipped'))
  expect(now.state?.currentDay).toBe(4)
  act(() => now.updateTaskStatus(task(5), 'done'))
  expect(now.status).toBe('completed')
  // Within each change the task comes first, then the day, then the reminders. Finishing the last
  // open day cancels them instead of planning more.
  expect(events().join(' ')).toBe(
    'task_started task_done day_completed reminders_scheduled task_skipped day_completed reminders_scheduled ' +
      'task_done day_completed done reminders_cancelled',
  )

  await inStep()
  // Runs that start each other would never come to rest.
  const count = syncs().length
  // The timers are real here: 300 ms give a further run the chance to show itself.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)))
  expect(syncs()).toHaveLength(count)
  // Bounds the runs up to the rest too, which the comparison above can't see.
  expect(count).toBeLessThan(15)
})

// A day read too early, such as 1, would have stuck in `dayWhenKnown`.
test('a new phone knows how far the member is only once the server has told it', () => {
  expect(dayWhenKnown).toBe(3)
})

/**
 * The state is set before the listeners are called, so one that asks `appState.current` gets the
 * same answer. The spy records registrations only, so listeners that have since unsubscribed are
 * called too.
 */
const become = (state: 'active' | 'background') =>
  act(() => {
    appStates.mockReturnValue(state)
    for (const [listener] of watchers.mock.calls) listener(state)
  })

/** Another phone sends its progress, and the member comes back to this one. */
function goOnElsewhere(changes: Partial<HealthProgramProgress>) {
  const progress = local.world.state(programProgress)
  // A minute ahead of the clock, so that it is later than whatever this phone has just saved.
  const lastUpdatedAt = new Date(Date.now() + 60_000).toISOString()
  progress.put(
    101,
    progress.of(101).map((own) => ({ ...own, ...changes, lastUpdatedAt })),
  )
  // Leaving and coming back is what makes the phone ask the server again.
  become('background')
  become('active')
}

// The first round starts a run whose answer is held back. The second comes back while that run
// still waits, and only then releases it. As the requests are emptied in each round, the last wait
// needs a second `GET`; a return that was ignored because of the running one would let it time
// out.
test('whoever leaves and comes back during a run still gets what another phone has done since', async () => {
  const path = 'GET /health_programs/sync'
  local.fault({ path: '/health_programs/sync', hold: 'answer', times: 1 })
  for (const release of [false, true]) {
    local.requests = []
    become('background')
    become('active')
    if (release) await act(() => local.control('/release/answer'))
    await waitFor(() => expect(local.requests).toContain(path))
  }
  await inStep()
})

/**
 * The latest plan counts, as one test can cause several; undefined when there is none.
 */
const plannedReminders = () =>
  sent.mock.calls
    .flatMap(([call]) => (call.type === 'track' ? call : []))
    .findLast((call) => call.event === 'health_program_reminders_scheduled')

// `beforeEach` has emptied the events, so a plan found here stems from the change of language.
test('after a change of language the reminders are written anew', async () => {
  await act(() => changeLocale('fr-FR'))
  await waitFor(() => expect(plannedReminders()).toBeDefined())
  expect(plannedReminders()?.properties).toMatchObject({
    day: 3,
    notifications: expect.arrayContaining([
      expect.objectContaining({ title: 'Jour 3', body: expect.stringContaining('Noé') }),
    ]),
  })
})

test('the reminders of the next day are written for the member, with their pictures', async () => {
  // The plan is read right after the day is finished, without waiting, so the coach has to be in
  // the state beforehand.
  await waitFor(() => expect(now.state?.assignedCoachMedicalAdminId).toBeDefined())
  act(() => now.updateTaskStatus(task(3), 'done'))
  const event = plannedReminders()
  const pictureUrl = expect.stringMatching(/[.]\w+[?]w=512&h=512/)
  expect(event?.properties).toMatchObject({
    day: 4,
    taskTitle: 'Understand',
    notifications: expect.arrayContaining([
      expect.objectContaining({ title: null, body: 'Five minutes for your back?', pictureUrl }),
      expect.objectContaining({ title: 'Day 4', body: 'Noé is waiting to go on with you.', pictureUrl }),
    ]),
  })
})

test('a day that was finished elsewhere loses its reminders, and this phone plans those of the next', async () => {
  act(() => now.updateTaskStatus(task(3), 'done'))
  await inStep()
  sent.mockClear()
  goOnElsewhere({ currentDay: 5 })
  await isOnDay(5)
  await waitFor(() => expect(plannedReminders()?.properties).toMatchObject({ day: 5 }))
  // Waits for the end of the sync before comparing the whole list, so that a late or doubled event
  // would still be found.
  await inStep()
  expect(events()).toEqual(['reminders_scheduled'])
})

test('in another time zone the reminders are planned for its hours', async () => {
  act(() => now.updateTaskStatus(task(3), 'done'))
  await inStep()
  sent.mockClear()
  // The offset is in minutes behind UTC: 240 means UTC-4.
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(240)
  // Replacing the offset notifies nobody, so a change in the state has to set the app going.
  act(() => now.testers.setAreAllTasksUnlocked(false))
  await waitFor(() => expect(plannedReminders()?.properties).toMatchObject({ day: 4 }))
  offset.mockRestore()
})

test('reminders that ended with the consent come back with it', async () => {
  const { user } = local.world.state(frMembers).byId(101)!
  // Each value is awaited on the phone before the next is set; otherwise it might see only the
  // final `true` and notice no change.
  for (const hasConsent of [false, true]) {
    user.hasGivenConsentForPrevention = hasConsent
    await act(() => queryClient.invalidateQueries({ queryKey: useUserQuery.getKey(101) }))
    await waitFor(() => expect(now.hasConsent).toBe(hasConsent))
  }
  await waitFor(() => expect(plannedReminders()?.properties).toMatchObject({ day: 3 }))
})

// The changes are functions because `now` is still unset when the table is built; each reads it
// when its test runs.
test.each([
  ['reminders_cancelled', () => now.setPreferredReminderTime([], null)],
  ['reminders_cancelled', () => now.quitProgram('No time', 'no_time')],
  ['reminders_scheduled', () => now.updateTaskStatus(task(3), 'done')],
])('%s is told again at the next start when it may have been lost without a line', async (event, change) => {
  local.offline = true
  act(change)
  // Removes the event that the change itself sent while offline, so that the one expected below
  // can only come from the new start.
  sent.mockClear()
  local.offline = false
  act(startAgain)
  await waitFor(() => expect(events()).toEqual([event]))
  await inStep()
})

// The progress from elsewhere brings a time, 480 minutes or 8:00, but no weekdays. The time is
// taken over, and the member still has to configure the reminders.
test('a phone that doesn’t know the weekdays proposes none, and a day that is finished there loses its reminders', async () => {
  goOnElsewhere({ preferredNotificationTimeInMinutes: 8 * 60 })
  await waitFor(() => expect(now.preferredReminderTime?.getHours()).toBe(8))
  expect(now).toMatchObject({ defaultReminderDaysOfWeek: [], shouldConfigurePreferredReminderTime: true })
  sent.mockClear()
  // Two days are skipped, yet the reminders are cancelled once: the second change finds none left
  // to cancel.
  act(() => now.updateTaskStatus(task(3), 'skipped'))
  act(() => now.updateTaskStatus(task(1), 'skipped'))
  expect(events().filter((name) => name.startsWith('reminders'))).toEqual(['reminders_cancelled'])
})

// Quitting empties the programme's own state, but the exercises lie in another slice and keep
// `b-1`.
test('who quits can begin anew, is recommended it again, and keeps the exercises that were done', async () => {
  act(() => now.updateTaskStatus(task(3), 'done'))
  act(() => now.quitProgram('No time', 'no_time'))
  expect(now).toMatchObject({
    status: 'not-started',
    state: { currentDay: 1, taskStates: {}, hasDismissedRecommendation: false },
  })
  expect(now.doneExercises).toEqual(['b-1'])
  expect(events().slice(-2)).toEqual(['reminders_cancelled', 'quit'])
  await inStep()
})

test('testers put a programme into any state', async () => {
  const taskStatuses = () => now.program.tasks.map(({ id }) => now.state?.taskStates[id]?.taskStatus)

  // Days before the chosen one become done, the chosen one pending and the rest not started.
  act(() => now.testers.setCurrentDay(2))
  expect(taskStatuses()).toEqual(['done', 'pending', 'not-started', 'not-started', 'not-started'])
  expect(now.active).toMatchObject({ task: { id: 't-2' }, taskStatus: 'pending' })

  act(() => now.testers.completeProgram())
  expect(now.status).toBe('completed')
  expect(now.doneExercises).toHaveLength(5)

  // Takes back the progress and the exercises but leaves the member enrolled, unlike
  // `resetProgram` below, which ends at `not-started`.
  act(() => now.testers.resetProgramProgress())
  expect(now).toMatchObject({
    state: { status: 'enrolled', currentDay: 1, taskStates: {} },
    doneExercises: [],
  })

  act(() => now.testers.setForcedSegmentSlug('neck'))
  expect(now.program.matchingSegmentSlugs).toEqual(['neck'])
  // Switched on first, so that the reset below has something to switch off.
  act(() => now.testers.setAreAllTasksUnlocked(true))
  act(() => now.testers.setFastRemindersEnabled(true))
  expect(now.testers).toMatchObject({ areAllTasksUnlocked: true, areFastRemindersEnabled: true })

  // Also has the server delete the traits that the programme collected; that request goes out
  // later, hence the wait.
  act(() => now.testers.resetProgram())
  await waitFor(() =>
    expect(local.requests).toContain(
      'DELETE /medical_profile/collected_traits_from_source_type/back_pain_program',
    ),
  )
  expect(now).toMatchObject({ status: 'not-started', testers: { areAllTasksUnlocked: false } })
  await inStep()
})
