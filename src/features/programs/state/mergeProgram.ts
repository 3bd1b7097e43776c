import { addMilliseconds } from 'date-fns/addMilliseconds'
import {
  sendProgress,
  type HealthProgramProgress,
  type SentProgress,
  type TaskProgress,
} from '@/api-sdk/fr/healthPrograms'
import type { Tools } from '@/api-sdk/core'
import { datetimeFromString } from '@/foundation/dates'
import { completeEventsBefore } from '../events/dayEvents'
import { logger } from '../logger'
import type { HealthProgram } from '../program/HealthProgram'
import { hasBegun, healthProgramActions, nothingDone } from './healthPrograms'
import type {
  HealthProgramState,
  HealthProgramTaskState,
  HealthProgramTaskStatus,
} from './HealthProgramState'

const msOf = (time: string) => datetimeFromString(time).getTime()

const statusOf = ({ programStatus }: HealthProgramProgress) =>
  programStatus === 'enrollment-pending' ? 'program-in-preparation' : programStatus

/** What tells two copies apart. Times aren't among it, since the server may write them in another form. */
function contentOf(progress: HealthProgramProgress) {
  const { currentDay, preferredNotificationTimeInMinutes = null, tasks } = progress
  const begun = tasks.flatMap(({ id, status }) => (status === 'not-started' ? [] : `${id} ${status}`)).sort()
  return JSON.stringify([statusOf(progress), currentDay, preferredNotificationTimeInMinutes, begun])
}

/** Which side is newer, the phone's or the server's. Nothing when they agree, or when nobody has begun. */
function findNewerSide(
  program: HealthProgram,
  local: HealthProgramState | undefined,
  remote: HealthProgramProgress | undefined,
) {
  if (!local?.updatedAt || !hasBegun(local)) return remote && 'remote'
  if (!remote) return 'local'
  // That copy came from here, however late the server stored it: what has changed here since is newer. If nothing has,
  // it isn't sent again, or it would count as newer than what another phone has yet to send.
  if (isOwnCopy(local, remote))
    return contentOf(remote) === contentOf(toSend(program, local)) ? 'remote' : 'local'
  const lead = msOf(local.updatedAt) - msOf(remote.lastUpdatedAt)
  if (lead < 0) return 'remote'
  return lead > 0 || local.updatedAt !== local.syncedAt ? 'local' : undefined
}

const isOwnCopy = (local: HealthProgramState, remote: HealthProgramProgress) =>
  local.unansweredPushes?.includes(contentOf(remote)) === true

/** Progress only grows: a day before the one last agreed on tells that the member has quit since. */
const hasQuit = (status: string, currentDay: number, { syncedDay = 1 }: HealthProgramState) =>
  status === 'not-started' || currentDay < syncedDay

/** The member has gone on here and on another phone. After a quit, the newer side alone counts. */
const haveBothGoneOn = (local: HealthProgramState, remote: HealthProgramProgress) =>
  hasBegun(local) &&
  local.updatedAt !== local.syncedAt &&
  (!local.syncedAt || msOf(remote.lastUpdatedAt) !== msOf(local.syncedAt)) &&
  !isOwnCopy(local, remote) &&
  !hasQuit(local.status, local.currentDay, local) &&
  !hasQuit(remote.programStatus, remote.currentDay, local)

const toSend = (program: HealthProgram, state: HealthProgramState): SentProgress => ({
  programSlug: program.slug,
  programName: program.matchingSegmentSlugs.join(', ') || null,
  programStatus: state.status,
  preferredNotificationTimeInMinutes: state.preferredNotificationTimeInMinutes ?? null,
  tasks: program.tasks.map(({ id, title, day, exercises }) => {
    const task = state.taskStates[id]
    return {
      id,
      name: title,
      day,
      exerciseTitles: exercises.map(({ exercise }) => exercise.title),
      status: task?.taskStatus ?? 'not-started',
      firstTaskActivityDate: task?.firstTaskActivityDate ?? null,
      lastTaskActivityDate: task?.lastTaskActivityDate ?? null,
    }
  }),
  // The clinic may have chosen fewer days since.
  currentDay: Math.min(state.currentDay, program.tasks.length + 1),
  surveySourceType: program.surveyMedicalProfileSourceType,
  lastUpdatedAt: state.updatedAt ?? new Date().toISOString(),
  assignedCoachMedicalAdminId: state.assignedCoachMedicalAdminId ?? null,
})

const toTaskState = (task: TaskProgress): HealthProgramTaskState => ({
  taskStatus: task.status,
  firstTaskActivityDate: task.firstTaskActivityDate ?? undefined,
  lastTaskActivityDate: task.lastTaskActivityDate ?? undefined,
})

/** Every task is sent. One without a trace stays so: it counts as done once the member has passed it. */
const tasksOf = ({ tasks }: HealthProgramProgress): HealthProgramState['taskStates'] =>
  Object.fromEntries(
    tasks.flatMap((task) => (task.status === 'not-started' ? [] : [[task.id, toTaskState(task)]])),
  )

/**
 * The server keeps no events. One that was settled on another phone mustn't close the member's next day here, but
 * while the day is the same, this phone knows best what still waits.
 */
const eventsAt = (day: number, program: HealthProgram, local: HealthProgramState | undefined) =>
  local?.currentDay === day ? local.eventStates : completeEventsBefore(program, day)

const toState = (
  program: HealthProgram,
  local: HealthProgramState | undefined,
  remote: HealthProgramProgress,
): Partial<HealthProgramState> => ({
  status: statusOf(remote),
  currentDay: remote.currentDay,
  preferredNotificationTimeInMinutes: remote.preferredNotificationTimeInMinutes ?? undefined,
  // Another phone's choice comes without its weekdays.
  preferredNotificationDaysOfWeek:
    remote.preferredNotificationTimeInMinutes === local?.preferredNotificationTimeInMinutes
      ? local?.preferredNotificationDaysOfWeek
      : undefined,
  taskStates: tasksOf(remote),
  eventStates: eventsAt(remote.currentDay, program, local),
  updatedAt: remote.lastUpdatedAt,
  syncedAt: remote.lastUpdatedAt,
  syncedDay: remote.currentDay,
  unansweredPushes: undefined,
})

const ORDER: readonly HealthProgramTaskStatus[] = ['not-started', 'pending', 'skipped', 'done']
const rank = (task: HealthProgramTaskState | undefined) => (task ? ORDER.indexOf(task.taskStatus) : -1)

/** The further day, and of each task the further state. It counts as changed here, so that it is sent. */
function joinProgress(
  program: HealthProgram,
  local: HealthProgramState,
  remote: HealthProgramProgress,
): Partial<HealthProgramState> {
  const tasks = tasksOf(remote)
  const ownTasks = Object.entries(local.taskStates).filter(([id, own]) => rank(own) >= rank(tasks[id]))
  const currentDay = Math.max(local.currentDay, remote.currentDay)
  const latest = Math.max(msOf(remote.lastUpdatedAt), local.updatedAt ? msOf(local.updatedAt) : 0)
  return {
    // The member only ever enrols. Until then the clinic decides, as when it has prepared the programme meanwhile.
    status: local.status === 'enrolled' ? local.status : statusOf(remote),
    currentDay,
    taskStates: { ...tasks, ...Object.fromEntries(ownTasks) },
    eventStates: eventsAt(currentDay, program, local),
    preferredNotificationTimeInMinutes:
      local.preferredNotificationTimeInMinutes ?? remote.preferredNotificationTimeInMinutes ?? undefined,
    updatedAt: new Date(latest + 1).toISOString(),
    syncedAt: remote.lastUpdatedAt,
    syncedDay: remote.currentDay,
  }
}

/** The server had the programme and has it no longer: the member has had their data deleted, elsewhere. */
const deletedState: Partial<HealthProgramState> = {
  ...nothingDone,
  assignedCoachMedicalAdminId: undefined,
  // Without them no reminder is planned.
  preferredNotificationTimeInMinutes: undefined,
  preferredNotificationDaysOfWeek: undefined,
  updatedAt: undefined,
  syncedAt: undefined,
  syncedDay: undefined,
  unansweredPushes: undefined,
}

/** Sends the phone's progress when it has news for the server. Gives the fields that the phone takes over. */
export async function mergeProgram(
  tools: Tools,
  program: HealthProgram,
  readLocal: () => HealthProgramState | undefined,
  remote: HealthProgramProgress | undefined,
): Promise<Partial<HealthProgramState> | undefined> {
  const local = readLocal()
  if (!remote && local?.syncedDay !== undefined) return deletedState
  const newer = findNewerSide(program, local, remote)
  const joined = local && remote && haveBothGoneOn(local, remote) && joinProgress(program, local, remote)
  if (newer === 'remote' && remote && !joined) {
    logger.info('Progress sync: use remote state to overwrite local state')
    return toState(program, local, remote)
  }
  if (!newer || !local) return undefined
  logger.info('Progress sync: push local changes to backend')
  const progress = toSend(program, { ...local, ...joined })
  // Noted first, since the app may be killed before the answer comes.
  const unansweredPushes = [...new Set(local.unansweredPushes).add(contentOf(progress))]
  tools.dispatch(
    healthProgramActions.sync({
      programSlug: program.slug,
      updatedFields: { ...joined, unansweredPushes },
    }),
  )
  const sent = readLocal()
  const { lastUpdatedAt } = await sendProgress(tools, progress)
  // From now on the two are compared by the server's clock.
  const syncedAt = datetimeFromString(lastUpdatedAt).toISOString()
  // What the member has changed in the meantime is newer than the server's copy, and still to be sent.
  const updatedAt = readLocal() === sent ? syncedAt : addMilliseconds(syncedAt, 1).toISOString()
  return { syncedAt, syncedDay: progress.currentDay, updatedAt, unansweredPushes: undefined }
}
