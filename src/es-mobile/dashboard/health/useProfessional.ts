import type { BookingDetails } from '@/api-sdk/es/bookings'
import { getDoctorEmoji, useDoctorNameFormatter } from '../doctors/results/presentation'

/** With whom an appointment is. One with a clinic, such as a blood test, names no doctor. */
export function useProfessional({ professional, clinic }: BookingDetails) {
  const { format } = useDoctorNameFormatter()
  if (!professional?.name && clinic.name)
    return { name: clinic.name, emoji: getDoctorEmoji({ isPointOfService: true }) }
  return { name: format(professional ?? {}), emoji: getDoctorEmoji({ gaGender: professional?.gaGender }) }
}
