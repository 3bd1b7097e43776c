import { useApiSdk } from '@/api-sdk/core'
import { useMedicalProfileCollectedTraitsQuery } from '@/api-sdk/fr/medicalProfile'
import { delay } from '@/foundation/delay'
import { useLatest } from '@/foundation/hooks'
import { useBookingWithCoach } from '../coach/booking/useBookingWithCoach'
import { useStartProgram } from '../coach/useStartProgram'
import type { MedicalAnswers } from '../conditions/medicalProfile'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramStatus } from '../program/useProgramStatus'
import { useScheduleRemindersForDay } from '../reminders/useScheduleRemindersForDay'
import { canBeResumed, hasProgress, useReadPrograms } from '../state/healthPrograms'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { hasCompletedSurvey } from './hasCompletedSurvey'
import { backToSpace, toDiagnosis, toPageAfterSurvey, type ProgramMove } from './programSteps'
import { useSendAnswers } from './useSendAnswers'

/** Sends a programme's survey, which starts the programme, and opens what follows. */
export function useEndOfSurvey(program: FullHealthProgram) {
  const { trackProgramEvent } = useProgramTracking(program)
  const send = useSendAnswers()
  const { updateProgramStatus } = useProgramStatus()
  const { scheduleRemindersForDay } = useScheduleRemindersForDay(program)
  const sdk = useApiSdk()
  const readStates = useReadPrograms()
  const startProgram = useStartProgram(program)
  const booking = useLatest(useBookingWithCoach(program, 'joining'))

  /** An appointment with a coach, where one is free, comes before everything else. */
  const goOn = (): ProgramMove =>
    booking.current.isBookingAvailable
      ? toPageAfterSurvey(['HealthProgramBookingIntro', { programSlug: program.slug }])
      : startProgram()

  /** The way back for a member whose progress and answers are still there, as after giving their consent again. */
  async function findWayBack(): Promise<ProgramMove | undefined> {
    if (!canBeResumed(readStates()[program.slug])) return undefined
    try {
      const traits = await useMedicalProfileCollectedTraitsQuery.fetch(sdk)
      return hasCompletedSurvey(program, traits) ? backToSpace(program) : undefined
    } catch {
      // The survey can be answered once more, and leads back too.
      return undefined
    }
  }

  return {
    goOn,
    findWayBack,
    async submit(answers: MedicalAnswers): Promise<ProgramMove> {
      trackProgramEvent({ name: 'health_program_diagnosis_survey_done' })
      // Other answers would exchange the days of a programme that is under way.
      const wayBack = await findWayBack()
      if (wayBack) return wayBack
      void send(program.surveyMedicalProfileSourceType, answers)
      // The programme's days are chosen once it starts, and by then the answers must lie in the medical profile.
      await delay(0)
      if (hasProgress(readStates()[program.slug])) return backToSpace(program)
      updateProgramStatus(program, 'enrolled')
      // The reminders are written from these days.
      await delay(0)
      scheduleRemindersForDay(1)
      return program.surveyDiagnosis ? toDiagnosis(program) : goOn()
    },
  }
}
