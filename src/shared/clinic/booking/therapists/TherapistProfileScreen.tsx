/*
 * Shows the profile of one professional and, when a session can be booked, a button that starts
 * the booking. The professional's specialty decides the kind of session, which in turn decides the
 * lengths to look up. The checks run from the most specific failure to the loading state, so the
 * code below them can count on a loaded professional.
 */
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { MedicalAdminAccessType } from '@/api-sdk/clinic/enums'
import { useMedicalAdminWithBookingQuery } from '@/api-sdk/clinic/professionals'
import { isApiError } from '@/api-sdk/core'
import { Screen } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { getMedicalAdminName } from '../../team/names'
import { HealthProfessionalDetailCommon } from '../../team/profile/HealthProfessionalDetailCommon'
import { useT, type ClinicScreen } from '../../typed'
import { sessionTypeOf } from '../sessionTypes'
import { LoadFailureScreen } from '../LoadFailureScreen'
import { useGetTherapistAvailableSessionDurations } from '../slots/useGetTherapistAvailableSessionDurations'
import { BookingCTA } from './BookingCTA'

const { Therapy } = TherapistBookingSessionType

export default function TherapistProfileScreen({ navigation, route }: ClinicScreen<'TherapistProfile'>) {
  const t = useT()
  const { therapistId } = route.params
  const {
    data: therapist,
    error,
    refetch,
  } = useMedicalAdminWithBookingQuery({ medicalAdminId: therapistId, locale: useLanguage() })
  // A link may name a professional who isn't a psychologist.
  const sessionType = therapist && sessionTypeOf(therapist.medicalSpecialty)
  // A hook can't be skipped, so Therapy fills in while the kind of session is unknown. That result
  // isn't shown, since the button needs a real session type.
  const lengths = useGetTherapistAvailableSessionDurations(therapist, sessionType ?? Therapy)

  // Stands before the general failure because asking again wouldn't find the professional. It
  // applies even when earlier data is still held.
  if (isApiError(error) && error.status === 404)
    return <ErrorScreen title={t('medicalChat:hpProfile.notFound')} leftItem={<Screen.BackButton />} />
  // With a profile already loaded, another failed request leaves it on screen.
  if (error && !therapist)
    return (
      <LoadFailureScreen
        title={t('medicalChat:mobileClinicBooking.therapist.error')}
        error={error}
        onRetry={refetch}
      />
    )
  // Waits for the lengths too, so that the button doesn't appear before they are known.
  if (!therapist || lengths.isFetchingTherapistAvailability) return <LoadingScreenContainer />

  // Both are needed: access by video and a next free slot. Without either, the profile can still
  // be read but has no booking button.
  const canBeBooked =
    therapist.accessTypes?.includes(MedicalAdminAccessType.Video) &&
    Boolean(therapist.booking?.cachedNextAvailability)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={getMedicalAdminName(therapist, t)} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <HealthProfessionalDetailCommon
          medicalAdmin={therapist}
          onEmergency={() => navigation.navigate('EmergencyResources')}
        />
      </Screen.ScrollView>
      {sessionType && canBeBooked && (
        <BookingCTA
          sessionType={sessionType}
          medicalAdminId={therapist.id}
          // When a length is unknown, the choice of the length asks again.
          availableSessionDurations={lengths.isIncomplete ? undefined : lengths.availableDurations}
          onContinue={(step) => navigation.navigate(...step)}
        />
      )}
    </Screen.Container>
  )
}
