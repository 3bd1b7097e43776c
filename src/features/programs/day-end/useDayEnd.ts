import { useState } from 'react'
import { usePostExerciseEvent } from '../events/usePostExerciseEvent'
import { useExerciseStatus } from '../exercises/useExerciseStatus'
import { isFavoritableExercise } from '../program/descriptions'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { usePreferredReminderTime } from '../reminders/usePreferredReminderTime'
import { useActiveTask } from '../state/useActiveTask'
import type { ProgramTask } from '../task/TaskPage'
import { useOnceSunk } from './sheets/HealthProgramPostExerciseBottomSheet'
import { getAvailableSteps, getStepAfter } from './steps'

/** Leads through what follows a finished day. Each step is chosen when the one before is left. */
export function useDayEnd({ program, task }: ProgramTask) {
  const coach = useAssignedCoach(program)
  const { getEventForDay, isEventCompleted } = usePostExerciseEvent(program)
  const { favoriteExercises } = useExerciseStatus()
  const { shouldConfigurePreferredReminderTime } = usePreferredReminderTime(program)
  const hasNextDay = useActiveTask(program).task !== undefined
  const [isEffective, setIsEffective] = useState<boolean>()

  const event = getEventForDay(task.day)
  const exercises = task.exercises
    .map(({ exercise }) => exercise)
    .filter((exercise) => isFavoritableExercise(exercise) && !(exercise.id in favoriteExercises))
  const hasEvent = event !== undefined && coach !== undefined && !isEventCompleted(event)

  const available = getAvailableSteps({
    isEffective,
    hasExercisesToKeep: exercises.length > 0,
    asksForReminders: shouldConfigurePreferredReminderTime,
    hasEvent,
    hasNextDay,
  })
  const [step, setStep] = useState(available[0]!)
  const [isSettled, setIsSettled] = useState(false)
  const [isNext, setIsNext] = useState(false)
  // A film or a check-up is completed on a page of its own.
  const isLeaving = isSettled || (step === 'event' && !hasEvent)
  useOnceSunk(isLeaving, () => {
    setStep(getStepAfter(step, available))
    setIsSettled(false)
    setIsNext(true)
  })

  return {
    step,
    isLeaving,
    /** Another step came before this one. */
    isNext,
    coach,
    event,
    exercises,
    feelsWorse: isEffective === false,
    /** Leaves the present step. */
    goOn: () => setIsSettled(true),
    rate(wasEffective: boolean) {
      setIsEffective(wasEffective)
      setIsSettled(true)
    },
    /** Stays on the same card, which turns over. */
    reveal: () => setStep('reveal-done'),
  }
}
