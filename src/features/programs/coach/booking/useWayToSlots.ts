import { showToast } from '@/design-system'
import { formatDayTime } from '@/foundation/dates'
import type { BookingCallbacks } from '@/shared/clinic/booking/routes'
import { slotSearchFor } from '@/shared/clinic/booking/steps'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import type { ProgramStep } from '../../destinations'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useT } from '../../typed'
import type { Appointment } from '../useStartProgram'
import type { useBookingWithCoach } from './useBookingWithCoach'
import { useScheduleBookingConfirmationFromCoach } from './useScheduleBookingConfirmationFromCoach'

type Booking = Pick<ReturnType<typeof useBookingWithCoach>, 'bookableMedicalAdmins' | 'bookingSessionType'>

/** Leads to the coaches' free hours. What is booked there is confirmed, then `onBooked` closes the booking. */
export function useWayToSlots(program: FullHealthProgram, booking: Booking) {
  const t = useT()
  const confirmInWriting = useScheduleBookingConfirmationFromCoach(program)
  const { bookableMedicalAdmins, bookingSessionType } = booking

  return (onBooked: (appointment: Appointment) => void): ProgramStep | undefined => {
    if (!bookingSessionType) return undefined
    const medicalAdminIds = bookableMedicalAdmins.map(({ id }) => id)
    const callbacks = keepCallbacks<BookingCallbacks>({
      onBooked({ medicalAdminId, availability: { startDate } }) {
        const appointment = { medicalAdminId, startsAt: startDate }
        void confirmInWriting(appointment)
        const date = formatDayTime(startDate)
        showToast({ variant: 'positive', message: t('healthProgram:bookingIntro.booked', { date }) })
        onBooked(appointment)
      },
    })
    return ['AvailabilitiesSelection', { ...slotSearchFor(medicalAdminIds, bookingSessionType), callbacks }]
  }
}
