/*
 * Runs saved snapshots through `migrationConfig.migrate` and compares what comes out. Each row of
 * the table names the version that saved the snapshot, so that only the steps after it run: -1
 * takes all of them, 16 just the last. The programmes end up under `unclaimed`, because the last
 * step puts them there. The rows share `whole`, the fields that the later steps add, and the clock
 * stands still so that `updatedAt` can be compared.
 */
import { migrationConfig } from './migrations'

/**
 * Has to equal the constant of the same name in `migrations`, which isn't exported.
 */
const BACK_PAIN = 'MQOMzkg_TQytkt3NsDXQ_Q'
const NOW = '2026-03-09T08:00:00.000Z'

// Two steps write the current time into `updatedAt`; with the clock fixed it equals `NOW` exactly.
beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }))
afterEach(() => jest.useRealTimers())

/** What all steps after `version` make of the programmes. */
const migrated = (version: number, snapshot: object) =>
  migrationConfig.migrate({ ...snapshot }, version).healthPrograms

/** What each programme gets on its way, unless the case says otherwise. */
const whole = {
  updatedAt: NOW,
  eventStates: {},
  taskStates: {},
  notificationUsageCounts: {},
  currentDay: 1,
  customTasks: [],
}

// In an expected programme the order counts: what stands after `...whole` replaces its defaults.
// The second row gets `currentDay: 2` because one of its three days is done. The programme in
// preparation gets 3 for a done and a skipped day, as the pending one doesn't count.
test.each<[string, number, object, object]>([
  ['nothing saved', -1, {}, {}],
  [
    'a programme without a segment, and two that became one',
    -1,
    {
      healthSpaces: { old: { status: 'enrolled' } },
      healthPrograms: {
        1: { status: 'survey-done', segmentId: 'seg' },
        2: {
          status: 'survey-done',
          segmentId: 'back-pain',
          contentProgress: 3,
          dailyPlanStates: {
            d1: { taskStatuses: { a: 'done', b: 'skipped' }, lastTaskActivityDate: 'then', extra: 1 },
            d2: { taskStatuses: {} },
            d3: {},
          },
        },
      },
    },
    // The space lies under the programme's former slug, so it tells no status.
    {
      'back-pain': {
        segmentId: 'back-pain',
        contentProgress: 3,
        dailyPlanStates: {
          d1: { taskStatus: 'done', lastTaskActivityDate: 'then' },
          d2: { taskStatus: 'not-started' },
          d3: { taskStatus: 'not-started' },
        },
        ...whole,
        taskStates: {
          d1: { taskStatus: 'done', lastTaskActivityDate: 'then' },
          d2: { taskStatus: 'not-started' },
          d3: { taskStatus: 'not-started' },
        },
        currentDay: 2,
      },
    },
  ],
  ['a programme that had no segment', 2, { healthPrograms: { x: { status: 'enrolled' } } }, {}],
  [
    'a space that was waiting, and no programme',
    3,
    { healthSpaces: { 'back-pain': { status: 'enrollment-available', bookedEventUrl: '/event' } } },
    { 'back-pain': { status: 'enrolled', bookedEventUrl: '/event', dailyPlanStates: {}, ...whole } },
  ],
  ['a space that was never begun', 6, { healthSpaces: { 'back-pain': { status: 'not-started' } } }, {}],
  [
    'a programme that has begun beside its space',
    6,
    {
      healthSpaces: { 'back-pain': { status: 'enrolled' } },
      healthPrograms: { [BACK_PAIN]: { status: 'left' } },
    },
    { 'back-pain': { status: 'left', ...whole } },
  ],
  [
    'a programme in preparation, without reminders',
    7,
    {
      healthPrograms: {
        [BACK_PAIN]: {
          status: 'enrollment-pending',
          preferredNotificationTimeInMinutes: null,
          syncedAt: 'then',
          dailyPlanStates: {
            a: { taskStatus: 'done' },
            b: { taskStatus: 'skipped' },
            c: { taskStatus: 'pending' },
          },
        },
        KgFkCkeHSCGVY7kIG4pSNg: { status: 'enrolled' },
        other: { status: 'enrolled' },
      },
    },
    {
      'back-pain': {
        ...whole,
        status: 'program-in-preparation',
        preferredNotificationTimeInMinutes: -1,
        dailyPlanStates: {
          a: { taskStatus: 'done' },
          b: { taskStatus: 'skipped' },
          c: { taskStatus: 'pending' },
        },
        taskStates: { a: { taskStatus: 'done' }, b: { taskStatus: 'skipped' }, c: { taskStatus: 'pending' } },
        currentDay: 3,
      },
      'baby-sleep': { status: 'enrolled', ...whole },
      other: { status: 'enrolled', ...whole },
    },
  ],
  ['today’s states', 16, { healthPrograms: { sleep: { currentDay: 4 } } }, { sleep: { currentDay: 4 } }],
])('%s, saved by version %d', (_, version, snapshot, expected) => {
  // `toEqual` passes over properties that are undefined, such as `syncedAt` after the sync step or
  // a `status` that no space supplied, so the rows needn't list them.
  expect(migrated(version, snapshot)).toEqual({ unclaimed: expected })
})

// From version 15 the last two steps run. `toMatchObject` leaves room for the `healthPrograms`
// that the last one adds even where the snapshot had none.
test('an exercise gets its answers, and other slices stay as they are', () => {
  const snapshot = { healthExercises: { e: { isDone: true } }, preferences: { env: 'stage' } }
  expect(migrationConfig.migrate(snapshot, 15)).toMatchObject({
    healthExercises: { e: { isDone: true, metaData: {} } },
    preferences: { env: 'stage' },
  })
})
