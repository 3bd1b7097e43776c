import { subDays } from 'date-fns/subDays'
import { useDispatch } from 'react-redux'
import { createDate, getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'
import { formatDatoImageUrl } from '@/shared/health-content/DatoImage'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { healthProgramActions } from '../state/healthPrograms'
import type { ProgramMove } from '../survey/programSteps'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { afterSurvey } from './steps'

/** A session that the member has booked with a coach. */
export interface Appointment {
  medicalAdminId: string
  startsAt: string
}

const COACH_PICTURE = { width: 512, height: 512 }
/** Whoever talks with their coach sooner needs no second reminder of it. */
const DAYS_WORTH_A_REMINDER = 3

const reminderBefore = ({ startsAt }: Appointment) =>
  getNumberOfDaysBetweenDates(Date.now(), startsAt) >= DAYS_WORTH_A_REMINDER
    ? subDays(createDate(startsAt), 1).toISOString()
    : undefined

/** Begins the programme of a member who has joined. It gives the page that comes first. */
export function useStartProgram(program: FullHealthProgram) {
  const dispatch = useDispatch()
  const { trackProgramEvent } = useProgramTracking(program)
  const latest = useLatest({ program, coach: useAssignedCoach(program) })

  return (appointment?: Appointment): ProgramMove => {
    const { slug: programSlug, coaches } = latest.current.program
    // Whom they talk with is who accompanies them.
    const booked = coaches.find(({ medicalAdminId }) => medicalAdminId === appointment?.medicalAdminId)
    if (booked) {
      const { medicalAdminId } = booked
      dispatch(healthProgramActions.setAssignedCoach({ programSlug, medicalAdminId }))
    }
    const coach = booked ?? latest.current.coach
    trackProgramEvent({
      name: 'health_program_started',
      properties: {
        hasBookedAppointment: appointment !== undefined,
        secondWarmUpReminderAt: appointment && reminderBefore(appointment),
        coachName: coach?.firstName,
        coachPictureUrl: coach && formatDatoImageUrl(coach.picture, COACH_PICTURE),
      },
      keepAddresses: true,
    })
    return afterSurvey(latest.current.program)
  }
}
