// What older apps saved of the programmes, brought to today's form when the store is restored.
import { UNCLAIMED } from './healthPrograms'

interface TaskState {
  taskStatus?: string
  lastTaskActivityDate?: string
}

/** A programme as any of the older apps saved it. */
interface SavedProgram {
  status?: string
  segmentId?: string
  /**
   * Up to version 1 a day holds `taskStatuses`, with an entry for each of its tasks; from version
   * 2 on it holds a single `taskStatus`. The type allows both since all steps share it.
   */
  dailyPlanStates?: Record<string, TaskState & { taskStatuses?: Record<string, string> }>
  taskStates?: Record<string, TaskState>
  /**
   * Null becomes -1 on the way to version 8; a missing value stays missing.
   */
  preferredNotificationTimeInMinutes?: number | null
  /**
   * Lets the steps carry along fields they don't know, by spreading the programme.
   */
  [field: string]: unknown
}

/** Health spaces once had states of their own. */
interface SavedSpace {
  status?: string
  [field: string]: unknown
}

interface Snapshot {
  healthPrograms?: Record<string, SavedProgram>
  healthSpaces?: Record<string, SavedSpace>
  healthExercises?: Record<string, object>
  [slice: string]: unknown
}
/**
 * A step returns a new snapshot, or the one it got when there is nothing to do, and doesn't alter
 * what it was given.
 */
type Migration = (snapshot: Snapshot) => Snapshot

const BACK_PAIN = 'MQOMzkg_TQytkt3NsDXQ_Q'
const BABY_SLEEP = 'KgFkCkeHSCGVY7kIG4pSNg'
/**
 * Programmes have these ids as keys from version 5 until version 8 turns them into slugs.
 */
const slugs: Record<string, string> = { [BACK_PAIN]: 'back-pain', [BABY_SLEEP]: 'baby-sleep' }

/**
 * A missing record counts as an empty one, so a snapshot without programmes comes out with `{}`
 * instead of failing.
 */
const mapValues = <Value, Result>(record: Record<string, Value> | undefined, to: (value: Value) => Result) =>
  Object.fromEntries(Object.entries(record ?? {}).map(([key, value]) => [key, to(value)]))

/** Of several entries with the same new key, the last one stays. */
const renameKeys = <Value>(
  record: Record<string, Value> | undefined,
  to: (key: string, value: Value) => string,
) => Object.fromEntries(Object.entries(record ?? {}).map(([key, value]) => [to(key, value), value]))

/**
 * `to` also gets the snapshot as it was before the step, for values that lie in another slice.
 */
const eachProgram =
  (to: (program: SavedProgram, snapshot: Snapshot) => SavedProgram): Migration =>
  (snapshot) => ({
    ...snapshot,
    healthPrograms: mapValues(snapshot.healthPrograms, (program) => to(program, snapshot)),
  })

const renamePrograms =
  (to: (key: string) => string): Migration =>
  (snapshot) => ({ ...snapshot, healthPrograms: renameKeys(snapshot.healthPrograms, to) })

const now = () => new Date().toISOString()

const removeHealthProgramSurveyDoneStatus = eachProgram((program) =>
  program.status === 'survey-done' ? { ...program, status: 'enrolled' } : program,
)

/**
 * Every key becomes the same one, so a single programme is left: the last in the order of
 * `Object.entries`, which puts whole-number keys first and ascending. Of `1` and `2`, `2` stays.
 */
const changeProgramIdToProgramSlug = renamePrograms(() => 'treat-back-pain')

/**
 * Builds each day anew from two fields and drops the rest. The first status stands for the day: `{
 * a: 'done', b: 'skipped' }` gives `done`, and an empty or missing record gives `not-started`.
 * Days that already have a `taskStatus` would lose it here, so this must run only on what was
 * saved before version 2.
 */
const changeProgramMultipleTasksToSingleTask = eachProgram((program) => ({
  ...program,
  dailyPlanStates: mapValues(program.dailyPlanStates, ({ lastTaskActivityDate, taskStatuses }) => ({
    lastTaskActivityDate,
    taskStatus: Object.values(taskStatuses ?? {})[0] ?? 'not-started',
  })),
}))

/**
 * Programmes without a segment are dropped. The others leave a space under their old key and move
 * to the key of their segment, so the two records can have different keys afterwards. Spaces that
 * were in the snapshot are replaced.
 */
const splitSpaceAndProgramReducers: Migration = (snapshot) => {
  const kept = Object.fromEntries(
    Object.entries(snapshot.healthPrograms ?? {}).filter(([, { segmentId }]) => segmentId),
  )
  return {
    ...snapshot,
    healthSpaces: mapValues(kept, ({ contentProgress }) => ({ status: 'enrolled', contentProgress })),
    healthPrograms: renameKeys(kept, (key, { segmentId = key }) => segmentId),
  }
}

const updateSpaceStatus: Migration = (snapshot) => ({
  ...snapshot,
  healthSpaces: mapValues(snapshot.healthSpaces, (space) =>
    ['waiting-for-enrollment', 'enrollment-available'].includes(space.status ?? '')
      ? { ...space, status: 'enrolled' }
      : space,
  ),
})

const moveToHealthTraitsBasedHealthPrograms = renamePrograms(() => BACK_PAIN)

/**
 * The space decides: its status replaces the programme's own, even with undefined when there is no
 * space called `back-pain`.
 */
const moveSpaceStatusToHealthPrograms = eachProgram((program, { healthSpaces }) => {
  const { status, programAvailableAt } = healthSpaces?.['back-pain'] ?? {}
  return { ...program, status, programAvailableAt }
})

/**
 * A missing state and a missing status count as not begun; any status but `not-started`, `left`
 * included, counts as begun.
 */
const hasBegun = (state: { status?: string } | undefined) =>
  (state?.status ?? 'not-started') !== 'not-started'

/** The step before missed the members who had no state of the programme yet. */
const moveSpaceStatusToHealthProgramsFix: Migration = (snapshot) => {
  const space = snapshot.healthSpaces?.['back-pain']
  // A programme that has begun wins over its space. Otherwise the space's values become a
  // programme without days, which the later steps complete: no days here lead to `currentDay: 1`.
  if (!space || !hasBegun(space) || hasBegun(snapshot.healthPrograms?.[BACK_PAIN])) return snapshot
  const { status, programAvailableAt, bookedEventUrl } = space
  const program = { status, programAvailableAt, bookedEventUrl, dailyPlanStates: {} }
  return { ...snapshot, healthPrograms: { ...snapshot.healthPrograms, [BACK_PAIN]: program } }
}

/**
 * Works from the inside out: the programmes are changed first and then get their slug as key,
 * while keys without an entry in `slugs` stay.
 */
const updateHealthProgramStateForSync: Migration = (snapshot) =>
  renamePrograms((key) => slugs[key] ?? key)(
    eachProgram((program) => ({
      ...program,
      syncedAt: undefined,
      ...(program.preferredNotificationTimeInMinutes === null && { preferredNotificationTimeInMinutes: -1 }),
      updatedAt: now(),
    }))(snapshot),
  )

const createEmptyHealthProgramsEventStates = eachProgram((program) => ({ ...program, eventStates: {} }))

/** The days' keys serve as the tasks' ids. */
const addTaskStatesToProgramState = eachProgram((program) => ({
  ...program,
  taskStates: program.dailyPlanStates ?? {},
}))

/**
 * `updatedAt` moves only where the status changes.
 */
const updateEnrollmentPendingStatusInProgramState = eachProgram((program) =>
  program.status === 'enrollment-pending'
    ? { ...program, status: 'program-in-preparation', updatedAt: now() }
    : program,
)

const addNotificationUsageCountsToProgramState = eachProgram((program) => ({
  ...program,
  notificationUsageCounts: {},
}))

/** No task of today's programmes has had another id. */
const updateTaskIdsAfterTaskRefactoring = eachProgram((program) => ({
  ...program,
  taskStates: program.taskStates ?? {},
}))

/**
 * Counts from 1: a done, a skipped and a pending task give day 3. It reads `taskStates`, so it has
 * to come after the step that fills them.
 */
const addCurrentDayToHealthProgramState = eachProgram((program) => {
  const isOver = ({ taskStatus }: TaskState) => taskStatus === 'done' || taskStatus === 'skipped'
  return { ...program, currentDay: 1 + Object.values(program.taskStates ?? {}).filter(isOver).length }
})

const addCustomTasksToHealthProgramState = eachProgram((program) => ({ ...program, customTasks: [] }))

const addMetaDataToHealthProgramExercises: Migration = (snapshot) => ({
  ...snapshot,
  healthExercises: mapValues(snapshot.healthExercises, (exercise) => ({ ...exercise, metaData: {} })),
})

/**
 * Puts one more level above the programmes. After it, `eachProgram` and `renamePrograms` would
 * take the entry `UNCLAIMED` for a programme, so a later step has to go one level deeper itself.
 */
const keepHealthProgramsOfEachMember: Migration = (snapshot) => ({
  ...snapshot,
  healthPrograms: { [UNCLAIMED]: snapshot.healthPrograms ?? {} },
})

/** Each stands at the version that it leads to. Add to the end, and change none. */
const migrations: Migration[] = [
  removeHealthProgramSurveyDoneStatus,
  changeProgramIdToProgramSlug,
  changeProgramMultipleTasksToSingleTask,
  splitSpaceAndProgramReducers,
  updateSpaceStatus,
  moveToHealthTraitsBasedHealthPrograms,
  moveSpaceStatusToHealthPrograms,
  moveSpaceStatusToHealthProgramsFix,
  updateHealthProgramStateForSync,
  createEmptyHealthProgramsEventStates,
  addTaskStatesToProgramState,
  updateEnrollmentPendingStatusInProgramState,
  addNotificationUsageCountsToProgramState,
  updateTaskIdsAfterTaskRefactoring,
  addCurrentDayToHealthProgramState,
  addCustomTasksToHealthProgramState,
  addMetaDataToHealthProgramExercises,
  keepHealthProgramsOfEachMember,
]

/**
 * The index of the last step is the current version: 18 steps make it 17.
 */
export const migrationConfig = {
  version: migrations.length - 1,
  // Work starts at `fromVersion + 1`: 16 runs the last step alone, -1 runs all, and 17 leaves an
  // empty slice, which gives back the snapshot itself.
  migrate: (snapshot: Record<string, unknown>, fromVersion: number): Record<string, unknown> =>
    migrations.slice(fromVersion + 1).reduce<Snapshot>((state, migration) => migration(state), snapshot),
}
