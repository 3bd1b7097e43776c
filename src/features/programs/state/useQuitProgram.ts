import { useDispatch } from 'react-redux'
import type { HealthProgram } from '../program/HealthProgram'
import { useCancelReminders } from '../reminders/useCancelReminders'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { healthProgramActions } from './healthPrograms'

/** The answers to the survey and the exercises that were done stay. */
export function useQuitProgram(program: HealthProgram) {
  const dispatch = useDispatch()
  const { trackProgramEvent } = useProgramTracking(program)
  const { cancelReminders } = useCancelReminders(program)
  return {
    quitProgram(feedbackTitle: string, feedbackId: string) {
      dispatch(healthProgramActions.reset({ programSlug: program.slug }))
      cancelReminders()
      trackProgramEvent({ name: 'health_program_quit', properties: { feedbackId, feedbackTitle } })
    },
  }
}
