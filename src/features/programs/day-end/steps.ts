/** What follows a finished day, in this order. */
const ORDER = [
  'effectiveness',
  'favorite',
  'talk-to-hp',
  'reminder-time',
  'event',
  'reveal-next',
  'reveal-done',
] as const
export type PostExerciseStep = (typeof ORDER)[number]

interface Facts {
  /** Absent until the member has said how the day was. */
  isEffective?: boolean
  hasExercisesToKeep: boolean
  asksForReminders: boolean
  hasEvent: boolean
  hasNextDay: boolean
}

export function getAvailableSteps(facts: Facts): PostExerciseStep[] {
  const { isEffective, hasExercisesToKeep } = facts
  const applies: Record<PostExerciseStep, boolean> = {
    effectiveness: true,
    favorite: isEffective !== false && hasExercisesToKeep,
    'talk-to-hp': isEffective === false,
    'reminder-time': facts.asksForReminders && facts.hasNextDay,
    event: facts.hasEvent,
    'reveal-next': facts.hasNextDay,
    'reveal-done': true,
  }
  return ORDER.filter((step) => applies[step])
}

/** A step that was just settled may be missing from the list itself. */
export const getStepAfter = (step: PostExerciseStep, available: PostExerciseStep[]): PostExerciseStep =>
  available.find((one) => ORDER.indexOf(one) > ORDER.indexOf(step)) ?? 'reveal-done'
