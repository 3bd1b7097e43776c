import { waitFor } from '@testing-library/react-native'
import { programProgress } from '@local-server/fr/health-programs/healthPrograms'
import { contentIn } from '@local-server/outside/content/content'
import { createTestApi } from '@test/api'
import { withLocalServer } from '@test/server'
import { createCamelCaseApi, createQueryClient } from '@/api-sdk/core'
import { createStore, keepSaved, type StateOf } from '@/shared/common-mobile/store/createStore'
import { personalizeProgram } from '../program/personalizeProgram'
import {
  hasUnsentProgress,
  healthProgramActions as actions,
  healthProgramReducer,
  healthProgramsShape,
  ownPrograms,
} from './healthPrograms'
import { syncPrograms } from './syncPrograms'
import { getTaskStatus } from './taskRules'

const local = withLocalServer()
const programs = contentIn('fr', new URL('http://local')).healthProgram.map((program) =>
  personalizeProgram(program, {}),
)
const programSlug = 'back-pain'

let phones = 0

/** Its own store, with the account that is signed in at the moment. */
function phone(key = `phone ${++phones}`) {
  const reducers = { healthPrograms: healthProgramReducer }
  const definition = { key, reducers, saved: { healthPrograms: healthProgramsShape } }
  const store = createStore(definition)
  const stopSaving = keepSaved(store, definition)
  const rawApi = createTestApi()
  const sdk = {
    rawApi,
    camelCaseApi: createCamelCaseApi(rawApi),
    queryClient: createQueryClient(),
    currentUserIdGetter: () => rawApi.authHelpers.currentUserID(),
    dispatch: store.dispatch,
  }
  const readStates = () => ownPrograms(store.getState() as StateOf<typeof reducers>)
  return {
    dispatch: store.dispatch,
    get program() {
      return readStates()[programSlug]
    },
    readStates,
    /** As if the app had been killed: what it still waits for never reaches the next one. */
    restart() {
      stopSaving()
      return phone(key)
    },
    sync: (onlyIfLocalChanges = false) => syncPrograms(sdk, { programs, readStates, onlyIfLocalChanges }),
  }
}

const finish = (taskId: string) => actions.updateTaskStatus({ programSlug, taskId, taskStatus: 'done' })
const onServer = (userId = 101) =>
  local.world
    .state(programProgress)
    .of(userId)
    .find((progress) => progress.programSlug === programSlug)
const pushes = () => local.requests.filter((request) => request.startsWith('POST')).length
/** Waits until a request has left since the last call of this test. */
const hasLeft = (path: string) => waitFor(() => expect(local.requests.join()).toContain(path))

beforeEach(() => local.signIn(101))

test('what a member does on one phone shows on the other', async () => {
  const [one, other] = [phone(), phone()]
  expect(await one.sync()).toBe(true)
  expect(one.program).toMatchObject({
    status: 'enrolled',
    currentDay: 3,
    taskStates: { 't-2': { taskStatus: 'done' } },
  })

  one.dispatch(finish('t-3'))
  one.dispatch(actions.updateCurrentDay({ programSlug, day: 4 }))
  await one.sync(true)
  await other.sync()
  expect(other.program).toMatchObject({ currentDay: 4, taskStates: { 't-3': { taskStatus: 'done' } } })

  other.dispatch(actions.reset({ programSlug }))
  await other.sync(true)
  await one.sync()
  expect(one.program).toMatchObject({ status: 'not-started', currentDay: 1 })
  expect(pushes()).toBe(2)
})

test('a phone that lags behind takes no day away, unless the member quits on it', async () => {
  const [one, other] = [phone(), phone()]
  await one.sync()
  await other.sync()
  one.dispatch(finish('t-3'))
  one.dispatch(finish('t-5'))
  one.dispatch(actions.updateCurrentDay({ programSlug, day: 5 }))
  await one.sync(true)

  // What the player does as it opens.
  const begin = actions.updateTaskStatus({ programSlug, taskId: 't-3', taskStatus: 'pending' })
  other.dispatch(begin)
  await other.sync()
  await one.sync()
  for (const { program } of [one, other])
    expect(program).toMatchObject({ currentDay: 5, taskStates: { 't-3': { taskStatus: 'done' } } })

  one.dispatch(actions.reset({ programSlug }))
  one.dispatch(actions.updateProgramStatus({ programSlug, status: 'enrolled' }))
  await one.sync(true)
  other.dispatch(begin)
  await other.sync()
  await one.sync()
  expect(one.program?.taskStates['t-5']).toBeUndefined()
})

test('a programme that the clinic has prepared while the member went on here can be joined', async () => {
  const one = phone()
  const kept = local.world.state(programProgress)
  const prepare = (programStatus: string) =>
    kept.put(
      101,
      kept.of(101).map((own) => ({ ...own, programStatus, lastUpdatedAt: new Date().toISOString() })),
    )
  prepare('enrollment-pending')
  await one.sync()
  expect(one.program?.status).toBe('program-in-preparation')

  one.dispatch(finish('t-3'))
  prepare('program-ready')
  await one.sync()
  expect(one.program).toMatchObject({
    status: 'program-ready',
    taskStates: { 't-3': { taskStatus: 'done' } },
  })
  expect(onServer()?.programStatus).toBe('program-ready')
})

test('a record of the server that can’t be read takes no progress away, and holds up no other programme', async () => {
  const { sync, readStates } = phone()
  await sync()
  const kept = local.world.state(programProgress)
  const [own] = kept.of(101)
  kept.put(101, [
    { ...own!, currentDay: null as never },
    { ...own!, programSlug: 'better-sleep' },
  ])
  const other = phone()
  // Whoever must know the member's progress learns that it isn't whole.
  await expect(sync()).rejects.toThrow('Unexpected')
  await expect(other.sync()).rejects.toThrow('Unexpected')
  expect(readStates()[programSlug]).toMatchObject({ status: 'enrolled', currentDay: 3 })
  expect(other.readStates()).toMatchObject({ 'better-sleep': { status: 'enrolled', currentDay: 3 } })
  expect(other.program).toBeUndefined()
  expect(pushes()).toBe(0)
})

test('what was deleted for good isn’t sent again by another phone', async () => {
  const { sync, program, readStates, dispatch } = phone()
  expect(program).toBeUndefined()
  await sync()
  dispatch(actions.setPreferredNotificationTime({ programSlug, timeInMinutes: 1110, daysOfWeek: [1] }))
  await sync()
  local.world.state(programProgress).forget(101)
  await sync()
  await sync()
  expect(readStates()[programSlug]).toMatchObject({ status: 'not-started', taskStates: {} })
  // Reminders would go on from it.
  expect(readStates()[programSlug]).not.toHaveProperty('preferredNotificationTimeInMinutes')
  expect(onServer()).toBeUndefined()
})

test('what is dismissed on one phone doesn’t undo the progress made on another, and isn’t sent', async () => {
  const dismiss = actions.setHasDismissedRecommendation({ programSlug, hasDismissedRecommendation: true })
  const [one, other] = [phone(), phone()]
  one.dispatch(dismiss)
  expect(hasUnsentProgress(one.readStates())).toBe(false)
  await one.sync()
  expect(one.program).toMatchObject({ currentDay: 3, hasDismissedRecommendation: true })

  one.dispatch(actions.reset({ programSlug }))
  await one.sync()
  await other.sync()
  other.dispatch(actions.updateProgramStatus({ programSlug, status: 'enrolled' }))
  await other.sync()
  one.dispatch(dismiss)
  await one.sync()
  expect(one.program?.status).toBe('enrolled')
})

test('a day that was passed without a trace counts as done on every phone', async () => {
  const [one, other] = [phone(), phone()]
  await one.sync()
  one.dispatch(actions.updateCurrentDay({ programSlug, day: 5 }))
  await one.sync()
  await other.sync()
  const statuses = [one, other].map(({ program }) => getTaskStatus({ id: 't-5', day: 4 }, program))
  expect(statuses).toEqual(['done', 'done'])
})

test('a run without news changes no state, and a limited one asks for the overrides alone', async () => {
  const { sync, readStates } = phone()
  local.world
    .state(programProgress)
    .override(101, { programSlug, customTasks: [{ day: 1, exercisesIds: ['px-3'] }] })
  // Other tasks may count now, so nothing is merged yet.
  expect(await sync()).toBe(false)
  expect(readStates()[programSlug]).toMatchObject({ status: 'not-started', customTasks: [{ day: 1 }] })

  await sync()
  const before = readStates()
  await sync()
  expect(readStates()).toBe(before)
  local.requests = []
  await sync(true)
  expect(readStates()).toBe(before)
  expect(local.requests).toEqual(['GET /health_programs/override'])
})

test('a slow clock undoes nothing', async () => {
  const { dispatch, sync } = phone()
  await sync()
  dispatch(finish('t-3'))
  await sync()
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 3_600_000)
  dispatch(finish('t-5'))
  clock.mockRestore()
  await sync()
  expect(onServer()?.tasks.find(({ id }) => id === 't-5')?.status).toBe('done')
})

test('who quits while their progress is being sent has quit on every phone', async () => {
  const { dispatch, sync } = phone()
  await sync()
  dispatch(finish('t-3'))
  local.fault({ path: '/health_programs/progress', hold: 'push', times: 1 })
  const run = sync(true)
  await hasLeft('/health_programs/progress')
  dispatch(actions.reset({ programSlug }))
  await local.control('/release/push')
  await run
  await sync(true)
  expect(onServer()).toMatchObject({ programStatus: 'not-started', currentDay: 1 })
})

test('the check-up of a day that was finished on another phone holds nobody up here', async () => {
  const [one, other] = [phone(), phone()]
  await one.sync()
  one.dispatch(finish('t-3'))
  one.dispatch(actions.updateCurrentDay({ programSlug, day: 4 }))
  await one.sync(true)
  await other.sync()
  expect(one.program?.eventStates).toEqual({})
  expect(other.program?.eventStates).toEqual({ halfway: 'done' })

  one.dispatch(actions.reset({ programSlug }))
  await one.sync(true)
  await other.sync()
  expect(other.program?.eventStates).toEqual({})
})

test('a push whose answer is lost is no loss, and doesn’t hold up what follows', async () => {
  const { dispatch, sync, readStates } = phone()
  await sync()
  dispatch(finish('t-3'))
  dispatch(actions.updateCurrentDay({ programSlug, day: 4 }))
  dispatch(actions.updateProgramStatus({ programSlug: 'better-sleep', status: 'enrolled' }))
  local.fault({ path: '/health_programs/progress', cut: 'after', times: 1 })
  expect(await sync()).toBe(false)
  expect(readStates()['better-sleep']?.syncedAt).toBeDefined()
  expect(await sync()).toBe(true)
  // Sent again, it would count as newer than what the member has done on another phone meanwhile.
  expect(pushes()).toBe(2)
  expect(readStates()[programSlug]?.taskStates['t-3']?.taskStatus).toBe('done')
  // The check-up of that day still waits.
  expect(readStates()[programSlug]?.eventStates).toEqual({})
  expect(onServer()?.tasks.find(({ id }) => id === 't-3')?.status).toBe('done')
})

test('what is changed while an answer is lost is not undone', async () => {
  const { dispatch, sync } = phone()
  await sync()
  dispatch(finish('t-3'))
  local.fault({ path: '/health_programs/progress', delay: 100, cut: 'after', times: 1 })
  const run = sync()
  await hasLeft('POST')
  dispatch(finish('t-5'))
  expect(await run).toBe(false)
  await sync()
  expect(onServer()?.tasks.find(({ id }) => id === 't-5')?.status).toBe('done')
})

test.each([
  ['a task is done', () => finish('t-5'), ['enrolled', 'done']],
  ['the member quits', () => actions.reset({ programSlug }), ['not-started', 'not-started']],
])('%s during a push, which outlives an app that is killed before the answer', async (_, change, outcome) => {
  const killed = phone()
  await killed.sync()
  killed.dispatch(finish('t-3'))
  local.fault({ path: '/health_programs/progress', hold: 'push', times: 1 })
  const run = killed.sync()
  await hasLeft('POST')
  killed.dispatch(change())
  const restarted = killed.restart()
  await local.control('/release/push')
  await run
  // The next push doesn't arrive, and the app is killed once more.
  local.fault({ path: '/health_programs/progress', cut: 'before', times: 1 })
  expect(await restarted.sync()).toBe(false)
  await restarted.restart().sync()
  const { programStatus, tasks } = onServer()!
  expect([programStatus, tasks.find(({ id }) => id === 't-5')?.status]).toEqual(outcome)
})

test('who quits before the first answer has come back has quit', async () => {
  local.signIn(140)
  const { dispatch, sync } = phone()
  dispatch(actions.updateProgramStatus({ programSlug, status: 'enrolled' }))
  local.fault({ path: '/health_programs/progress', cut: 'after', times: 1 })
  expect(await sync()).toBe(false)
  expect(onServer(140)?.programStatus).toBe('enrolled')
  dispatch(actions.reset({ programSlug }))
  await sync()
  expect(onServer(140)?.programStatus).toBe('not-started')
})

test.each(['/health_programs/override', '/health_programs/sync', '/health_programs/progress'])(
  'another member who signs in during %s gets and sends nothing of the former one',
  async (path) => {
    const { dispatch, sync, readStates } = phone()
    await sync()
    dispatch(finish('t-3'))
    const his = onServer(151)
    local.fault({ path, hold: 'switch' })
    local.requests = []
    const run = sync().catch(() => 'given up')
    await hasLeft(path)
    const hers = readStates()
    local.signIn(151)
    await local.control('/release/switch')
    expect([false, 'given up']).toContain(await run)

    expect(readStates()).toEqual({})
    expect(onServer(151)).toEqual(his)
    await sync()
    expect(readStates()[programSlug]?.currentDay).toBe(2)
    local.signIn(101)
    expect(readStates()).toBe(hers)
  },
)

test('nothing is asked once the member has signed out', async () => {
  const { sync } = phone()
  createTestApi().authHelpers.logout()
  local.requests = []
  expect(await sync()).toBe(false)
  expect(local.requests).toEqual([])
})

test('states that nobody owns go to the first member, and to no other', () => {
  const unclaimed = { sleep: { currentDay: 2 } }
  const claim = (all: object) => healthProgramReducer(all as never, actions.claim())
  const claimed = claim({ unclaimed })
  expect(claimed).toEqual({ 101: unclaimed })
  local.signIn(151)
  expect(claim(claimed)).toBe(claimed)
})
