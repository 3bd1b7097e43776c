/*
 * Picks the coach's line for a step from the step itself, how the member feels and the programme's
 * status. The first matching case returns, so their order matters: feeling worse outranks a
 * programme in preparation or completed.
 */
import { useBookedEvent } from '../coach/booking/useBookedEvent'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useFormatProgramString } from '../program/useFormatProgramString'
import { useProgramStatus } from '../program/useProgramStatus'
import { useT } from '../typed'
import type { PostExerciseStep } from './steps'

/** What the coach says at a step. Nothing where the card itself speaks for them. */
export function useCoachWords(program: FullHealthProgram, step: PostExerciseStep, feelsWorse: boolean) {
  const t = useT()
  const format = useFormatProgramString(program)
  const status = useProgramStatus().getProgramStatus(program)
  const hasBooked = useBookedEvent(program) !== undefined
  const { postExerciseFlow: flow } = program
  if (step === 'effectiveness') return t('healthProgram:postExercise.coach.thanks')
  // Lets both reveal-next and reveal-done through.
  if (!step.startsWith('reveal')) return undefined
  if (feelsWorse) return t('healthProgram:postExercise.coach.rest')
  // Without a flow there is no message to format, and the empty flow itself is returned.
  if (status === 'program-in-preparation')
    return flow && format(hasBooked ? flow.bookedEnrollmentMessage : flow.enrollmentMessage)
  return t(`healthProgram:postExercise.coach.${status === 'completed' ? 'programOver' : 'nextDay'}`)
}
