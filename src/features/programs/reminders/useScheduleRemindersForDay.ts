import { useMemo } from 'react'
import { useDispatch } from 'react-redux'
import { useLatest } from '@/foundation/hooks'
import { useLanguage } from '@/foundation/texts'
import type { FullHealthProgram } from '../program/HealthProgram'
import { healthProgramActions, reminderSituation, useReadPrograms } from '../state/healthPrograms'
import { planReminders } from './planReminders'
import { useScheduleReminders } from './useScheduleReminders'

/**
 * Plans all reminders of one day anew. They take the place of those that were planned before. Tells whether there are
 * any.
 */
export function useScheduleRemindersForDay(program: FullHealthProgram) {
  const dispatch = useDispatch()
  const readStates = useReadPrograms()
  const { scheduleReminders } = useScheduleReminders(program)
  const latest = useLatest({ program, language: useLanguage() })

  return useMemo(() => {
    function scheduleRemindersForDay(day: number) {
      const { program, language } = latest.current
      const programSlug = program.slug
      const state = readStates()[programSlug]
      const plan = state && planReminders({ program, state, day, now: new Date(), random: Math.random })
      if (plan) scheduleReminders(plan.task, plan.reminders)
      // No progress, so it doesn't make this phone's copy the newest.
      const updatedFields = plan
        ? { notificationUsageCounts: plan.usageCounts, remindersFor: reminderSituation(day, language) }
        : { remindersFor: undefined }
      if (state) dispatch(healthProgramActions.sync({ programSlug, updatedFields }))
      return plan !== undefined
    }
    return {
      scheduleRemindersForDay,
      /** For the day that the member has reached, after a change to when or how they are reminded. */
      scheduleRemindersAnew() {
        const state = readStates()[latest.current.program.slug]
        if (state) scheduleRemindersForDay(state.currentDay)
      },
    }
  }, [dispatch, readStates, scheduleReminders, latest])
}
