import { useMedicalAdminsWithBookingQuery } from '@/api-sdk/clinic/professionals'
import { KivoFrApps, listedSoFar } from '@/api-sdk/core'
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

/** Whether the member can talk with a coach at this moment. It isn't offered before that is known. */
export function useBookingWithCoach(program: FullHealthProgram, moment: BookingMoment) {
  const today = useToday()
  const isSwitchedOn = useFeatureFlags().isEnabled('health_program_booking_v2')
  const bookingSessionType = isSwitchedOn ? getBookingSessionType(program) : undefined
  const { data, isLoading } = useMedicalAdminsWithBookingQuery(
    { app: KivoFrApps.KivoInsurance, locale: useLanguage(), includeOnLeave: true },
    { enabled: bookingSessionType !== undefined },
  )
  const medicalAdmins = listedSoFar(data)
  return {
    isLoading,
    bookingSessionType,
    bookableMedicalAdmins: getBookableCoaches(program, medicalAdmins),
    isBookingAvailable:
      bookingSessionType !== undefined && isBookingOffered(program, medicalAdmins, today, moment),
  }
}
