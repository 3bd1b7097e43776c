import { useMemo } from 'react'
import { useDispatch } from 'react-redux'
import { useLatest } from '@/foundation/hooks'
import type { FullHealthProgram } from '../program/HealthProgram'
import { healthProgramActions, useReadPrograms } from '../state/healthPrograms'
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
  const latest = useLatest(program)

  return useMemo(() => {
    function scheduleRemindersForDay(day: number) {
      const { slug: programSlug } = latest.current
      const state = readStates()[programSlug]
      const situation = { program: latest.current, day, now: new Date(), random: Math.random }
      const plan = state && planReminders({ ...situation, state })
      if (plan) scheduleReminders(plan.task, plan.reminders)
      // No progress, so it doesn't make this phone's copy the newest.
      const updatedFields = plan
        ? {
            notificationUsageCounts: plan.usageCounts,
            remindedDay: day,
            remindedOffset: situation.now.getTimezoneOffset(),
          }
        : { remindedDay: undefined }
      if (state) dispatch(healthProgramActions.sync({ programSlug, updatedFields }))
      return plan !== undefined
    }
    return {
      scheduleRemindersForDay,
      /** For the day that the member has reached, after a change to when or how they are reminded. */
      scheduleRemindersAnew() {
        const state = readStates()[latest.current.slug]
        if (state) scheduleRemindersForDay(state.currentDay)
      },
    }
  }, [dispatch, readStates, scheduleReminders, latest])
}
