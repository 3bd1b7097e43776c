import { useMemo } from 'react'
import { useDispatch } from 'react-redux'
import { readToday } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'
import type { FullHealthProgram } from '../program/HealthProgram'
import { healthProgramActions, useReadPrograms } from '../state/healthPrograms'
import { hasEndedTaskOn, planReminders } from './planReminders'
import { useScheduleReminders } from './useScheduleReminders'

/** Plans all reminders of one day anew. They take the place of those that were planned before. */
export function useScheduleRemindersForDay(program: FullHealthProgram) {
  const dispatch = useDispatch()
  const readStates = useReadPrograms()
  const { scheduleReminders } = useScheduleReminders(program)
  const latest = useLatest(program)

  return useMemo(() => {
    function scheduleRemindersForDay(day: number, skipsToday: boolean) {
      const { slug: programSlug } = latest.current
      const state = readStates()[programSlug]
      const situation = { program: latest.current, day, skipsToday, now: new Date(), random: Math.random }
      const plan = state && planReminders({ ...situation, state })
      if (!plan) return
      scheduleReminders(plan.task, plan.reminders)
      const notificationUsageCounts = plan.usageCounts
      dispatch(healthProgramActions.setNotificationUsageCounts({ programSlug, notificationUsageCounts }))
    }
    return {
      scheduleRemindersForDay,
      /** For the day that the member has reached, after a change to when or how they are reminded. */
      scheduleRemindersAnew() {
        const state = readStates()[latest.current.slug]
        if (state) scheduleRemindersForDay(state.currentDay, hasEndedTaskOn(readToday(), state))
      },
    }
  }, [dispatch, readStates, scheduleReminders, latest])
}
