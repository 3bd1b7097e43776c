import { useCreateProactiveMedicalConversationMutation } from '@/api-sdk/clinic/conversations'
import { ProactiveMedicalConversationSource } from '@/api-sdk/clinic/enums'
import { SessionEndedError } from '@/api-sdk/core'
import { formatDate, formatDay } from '@/foundation/dates'
import { subjectOf } from '../../destinations'
import { useMayWriteWithCoach } from '../../events/useMayWriteWithCoach'
import { logger } from '../../logger'
import type { HealthProgram } from '../../program/HealthProgram'
import { useFormatProgramString } from '../../program/useFormatProgramString'
import type { Appointment } from '../useStartProgram'

/**
 * Whom the member has booked writes to them, with the day and the hour, unless they want no medical messages. It never
 * fails: the appointment stands.
 */
export function useScheduleBookingConfirmationFromCoach(program: HealthProgram) {
  const format = useFormatProgramString(program)
  const mayWrite = useMayWriteWithCoach()
  const { mutateAsync: write } = useCreateProactiveMedicalConversationMutation()

  return async ({ medicalAdminId, startsAt }: Appointment) => {
    const writer = program.coaches.find((coach) => coach.medicalAdminId === medicalAdminId)
    const extraVariables = {
      // They may not be whom the member had until now.
      coach_name: writer?.firstName,
      event_date: formatDay(startsAt, 'day'),
      event_time: formatDate(startsAt, 'H:MM'),
    }
    const starterMessages = program.bookingConfirmationMessages.map(({ message }) =>
      format(message, { extraVariables }),
    )
    if (!mayWrite || !starterMessages.length) return
    try {
      await write({
        postData: {
          source: ProactiveMedicalConversationSource.HealthProgram,
          medicalAdminId,
          ...subjectOf(program),
          trackingRef: 'coach_booking_confirmation',
          starterMessages,
          delayed: true,
        },
      })
    } catch (error) {
      if (!(error instanceof SessionEndedError))
        logger.error('Could not schedule the confirmation of an appointment', { error })
    }
  }
}
