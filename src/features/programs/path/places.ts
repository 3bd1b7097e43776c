import type { PostExerciseEvent } from '@/api-sdk/content/programJourney'
import type {
  FocusedItem,
  ProgressPathEventStatus,
  ProgressPathItemStatus,
} from '@/shared/common-mobile/progress-path/statuses'
import { getDatedEvents } from '../events/dayEvents'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'

type Program = Pick<FullHealthProgram, 'tasks' | 'postExerciseFlow'>
/** What comes after a day: a film, a check-up, a session or a reward. */
export type PathEvent = PostExerciseEvent & { doNotEnlarge: true }
export type PathPlace = (HealthProgramTask & { doNotEnlarge?: false }) | PathEvent

export const isEvent = (place: PathPlace): place is PathEvent => 'progress' in place

/** A programme's days in order, each followed by its events. */
export function getPathPlaces(program: Program, maxItems: number, showEvents = true): PathPlace[] {
  const events = showEvents ? getDatedEvents(program) : []
  const eventsOf = (wanted: number) =>
    events
      .filter(({ day }) => day === wanted)
      .map(({ event }): PathEvent => ({ ...event, doNotEnlarge: true }))
  return [...eventsOf(0), ...program.tasks.flatMap((task) => [task, ...eventsOf(task.day)])].slice(
    0,
    maxItems,
  )
}

export const getProgressPathItemCount = (program: Program, maxItems: number) =>
  getPathPlaces(program, maxItems).length

/** Where a day stands among the places, from 0. With `isEventOfDay`, its first event if it has one. */
export function getCurrentDayIndexWithEvents(program: Program, day: number, isEventOfDay = false) {
  const days = getDatedEvents(program).map((dated) => dated.day)
  const before = days.filter((one) => one < day).length
  return day + before + (isEventOfDay && days.includes(day) ? 1 : 0) - 1
}

export function getTaskStatusOnPath(
  index: number,
  focusedItem: FocusedItem,
  areStatusesLoading: boolean,
): ProgressPathItemStatus {
  if (index === focusedItem.index) return focusedItem.status
  if (areStatusesLoading) return 'loading'
  return index > focusedItem.index ? 'locked' : 'done'
}

/** A reward beckons from the start. */
export function getEventStatusOnPath(
  { __typename }: Pick<PathEvent, '__typename'>,
  index: number,
  focusedItem: FocusedItem,
  areStatusesLoading: boolean,
): ProgressPathEventStatus {
  if (areStatusesLoading) return 'loading'
  const isReward = __typename === 'HealthProgramPostExerciseRewardEventRecord'
  return index > focusedItem.index && !isReward ? 'locked' : 'active'
}
