import { useMedicalAdminsWithBookingQuery } from '@/api-sdk/clinic/professionals'
import { KivoFrApps } from '@/api-sdk/core'
import { useLanguage } from '@/foundation/texts'
import { useToday } from '@/foundation/today'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import type { FullHealthProgram } from '../../program/HealthProgram'
import {
  getBookableCoaches,
  getBookingSessionType,
  isBookingOffered,
  type BookingMoment,
} from './coachBooking'

/** Whether the member can talk with a coach at this moment. While that is unknown, they can't. */
export function useBookingWithCoach(program: FullHealthProgram, moment: BookingMoment) {
  const today = useToday()
  const isSwitchedOn = useFeatureFlags().isEnabled('health_program_booking_v2')
  const bookingSessionType = isSwitchedOn ? getBookingSessionType(program) : undefined
  const { data: medicalAdmins = [] } = useMedicalAdminsWithBookingQuery(
    { app: KivoFrApps.KivoInsurance, locale: useLanguage(), includeOnLeave: true },
    { enabled: bookingSessionType !== undefined },
  )
  return {
    bookingSessionType,
    bookableMedicalAdmins: getBookableCoaches(program, medicalAdmins),
    isBookingAvailable:
      bookingSessionType !== undefined && isBookingOffered(program, medicalAdmins, today, moment),
  }
}
