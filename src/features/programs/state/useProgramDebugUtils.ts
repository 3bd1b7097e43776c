import { addDays } from 'date-fns/addDays'
import { useDispatch } from 'react-redux'
import { useMedicalProfileDeleteCollectedTraitsFromSourceMutation } from '@/api-sdk/fr/medicalProfile'
import { healthExerciseActions } from '../exercises/healthExercises'
import type { FullHealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useCancelReminders } from '../reminders/useCancelReminders'
import { defaultProgramState, healthProgramActions, useHealthProgramSelector } from './healthPrograms'
import type { HealthProgramTaskStatus } from './HealthProgramState'

/** For testers: puts a programme into any state. */
export function useProgramDebugUtils(program: FullHealthProgram) {
  const dispatch = useDispatch()
  const forgetSurvey = useMedicalProfileDeleteCollectedTraitsFromSourceMutation()
  const { cancelReminders } = useCancelReminders(program)
  const { slug: programSlug, tasks, surveyMedicalProfileSourceType } = program
  const { forcedSegmentSlug, areAllTasksUnlocked, areFastReminderNotificationsEnabled } =
    useHealthProgramSelector(({ healthPrograms }) => healthPrograms[programSlug]) ?? defaultProgramState

  /** As if the member had done a task a day, and the last one today. */
  function storeTask({ id: taskId, day }: HealthProgramTask, taskStatus: HealthProgramTaskStatus) {
    const date = addDays(new Date(), day - tasks.length).toISOString()
    const dates = taskStatus === 'done' && { firstTaskActivityDate: date, lastTaskActivityDate: date }
    dispatch(healthProgramActions.updateTaskStatus({ programSlug, taskId, taskStatus, ...dates }))
  }

  return {
    forcedSegmentSlug,
    areAllTasksUnlocked,
    areFastRemindersEnabled: areFastReminderNotificationsEnabled,

    setCurrentDay(day: number) {
      dispatch(healthProgramActions.updateProgramStatus({ programSlug, status: 'enrolled' }))
      for (const task of tasks)
        storeTask(task, task.day > day ? 'not-started' : task.day < day ? 'done' : 'pending')
      dispatch(healthProgramActions.updateCurrentDay({ programSlug, day }))
      dispatch(healthProgramActions.resetEvents({ programSlug }))
      cancelReminders()
    },

    setForcedSegmentSlug(segmentSlug: string | undefined) {
      dispatch(healthProgramActions.setForcedSegmentSlug({ programSlug, segmentSlug }))
      cancelReminders()
    },

    setAreAllTasksUnlocked: (unlocked: boolean) =>
      void dispatch(healthProgramActions.setAreAllTasksUnlocked({ programSlug, unlocked })),

    setFastRemindersEnabled: (enabled: boolean) =>
      void dispatch(healthProgramActions.setAreFastReminderNotificationsEnabled({ programSlug, enabled })),

    resetProgram() {
      dispatch(healthProgramActions.reset({ programSlug }))
      dispatch(healthExerciseActions.resetDoneStatus())
      forgetSurvey.mutate({ sourceType: surveyMedicalProfileSourceType })
      cancelReminders()
    },

    resetProgramProgress() {
      dispatch(healthProgramActions.resetProgress({ programSlug }))
      dispatch(healthExerciseActions.resetDoneStatus())
      cancelReminders()
    },

    completeProgram() {
      for (const task of tasks) {
        storeTask(task, 'done')
        for (const { exercise } of task.exercises)
          dispatch(healthExerciseActions.updateExercise({ exerciseId: exercise.id, isDone: true }))
      }
      dispatch(healthProgramActions.updateCurrentDay({ programSlug, day: tasks.length + 1 }))
      cancelReminders()
    },
  }
}
