import { delay } from '@/foundation/delay'
import { useLatest } from '@/foundation/hooks'
import { formatDatoImageUrl } from '@/shared/health-content/DatoImage'
import type { MedicalAnswers } from '../conditions/medicalProfile'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useProgramStatus } from '../program/useProgramStatus'
import { useScheduleRemindersForDay } from '../reminders/useScheduleRemindersForDay'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { toDiagnosis, toFirstDay, type ProgramMove } from './programSteps'
import { useSendAnswers } from './useSendAnswers'

const COACH_PICTURE = { width: 512, height: 512 }

/** Sends a programme's survey, which starts the programme, and opens its first day. */
export function useEndOfSurvey(program: FullHealthProgram) {
  const { trackProgramEvent } = useProgramTracking(program)
  const send = useSendAnswers()
  const { updateProgramStatus } = useProgramStatus()
  const { scheduleRemindersForDay } = useScheduleRemindersForDay(program)
  const latest = useLatest({ program, coach: useAssignedCoach(program) })

  function start(): ProgramMove {
    const { coach } = latest.current
    trackProgramEvent({
      name: 'health_program_started',
      properties: {
        hasBookedAppointment: false,
        coachName: coach?.firstName,
        coachPictureUrl: coach && formatDatoImageUrl(coach.picture, COACH_PICTURE),
      },
      keepAddresses: true,
    })
    return toFirstDay(latest.current.program)
  }

  return {
    start,
    async submit(answers: MedicalAnswers): Promise<ProgramMove> {
      trackProgramEvent({ name: 'health_program_diagnosis_survey_done' })
      void send(program.surveyMedicalProfileSourceType, answers)
      // The programme's days are chosen once it starts, and by then the answers must lie in the medical profile.
      await delay(0)
      updateProgramStatus(program, 'enrolled')
      await delay(0)
      scheduleRemindersForDay(1, false)
      return program.surveyDiagnosis ? toDiagnosis(program) : start()
    },
  }
}
