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
import { hasBegun, healthProgramActions } from './healthPrograms'
import type { HealthProgramState, HealthProgramTaskState } from './HealthProgramState'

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
  const content = contentOf(remote)
  // That copy came from here, however late the server stored it: what has changed here since is newer. If nothing has,
  // it isn't sent again, or it would count as newer than what another phone has yet to send.
  if (local.unansweredPushes?.includes(content))
    return content === contentOf(toSend(program, local)) ? 'remote' : 'local'
  const lead = msOf(local.updatedAt) - msOf(remote.lastUpdatedAt)
  if (lead < 0) return 'remote'
  return lead > 0 || local.updatedAt !== local.syncedAt ? 'local' : undefined
}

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
  currentDay: state.currentDay,
  surveySourceType: program.surveyMedicalProfileSourceType,
  lastUpdatedAt: state.updatedAt ?? new Date().toISOString(),
  assignedCoachMedicalAdminId: state.assignedCoachMedicalAdminId ?? null,
})

const toTaskState = (task: TaskProgress): HealthProgramTaskState => ({
  taskStatus: task.status,
  firstTaskActivityDate: task.firstTaskActivityDate ?? undefined,
  lastTaskActivityDate: task.lastTaskActivityDate ?? undefined,
})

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
  // Every task is sent. One without a trace stays so: it counts as done once the member has passed it.
  taskStates: Object.fromEntries(
    remote.tasks.flatMap((task) => (task.status === 'not-started' ? [] : [[task.id, toTaskState(task)]])),
  ),
  eventStates: eventsAt(remote.currentDay, program, local),
  updatedAt: remote.lastUpdatedAt,
  syncedAt: remote.lastUpdatedAt,
  unansweredPushes: undefined,
})

/** Sends the phone's progress when it is the newer one. Gives the fields that the phone takes over. */
export async function mergeProgram(
  tools: Tools,
  program: HealthProgram,
  readLocal: () => HealthProgramState | undefined,
  remote: HealthProgramProgress | undefined,
): Promise<Partial<HealthProgramState> | undefined> {
  const local = readLocal()
  const newer = findNewerSide(program, local, remote)
  if (newer === 'remote' && remote) {
    logger.info('Progress sync: use remote state to overwrite local state')
    return toState(program, local, remote)
  }
  if (newer !== 'local' || !local) return undefined
  logger.info('Progress sync: push local changes to backend')
  const progress = toSend(program, local)
  // Noted first, since the app may be killed before the answer comes.
  const unansweredPushes = [...new Set(local.unansweredPushes).add(contentOf(progress))]
  tools.dispatch(
    healthProgramActions.sync({ programSlug: program.slug, updatedFields: { unansweredPushes } }),
  )
  const sent = readLocal()
  const { lastUpdatedAt } = await sendProgress(tools, progress)
  // From now on the two are compared by the server's clock.
  const syncedAt = datetimeFromString(lastUpdatedAt).toISOString()
  // What the member has changed in the meantime is newer than the server's copy, and still to be sent.
  const updatedAt = readLocal() === sent ? syncedAt : addMilliseconds(syncedAt, 1).toISOString()
  return { syncedAt, updatedAt, unansweredPushes: undefined }
}
