import { useMedicalAdminWithBookingQuery } from '@/api-sdk/clinic/professionals'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { EmptyPlaceholder, SelectOptionItem } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useT, type ClinicScreen } from '../../typed'
import { localizePrice, usePricingForSession } from '../pricing'
import { slotSearchFor } from '../steps'
import { LoadFailureScreen } from '../LoadFailureScreen'
import { useGetTherapistAvailableSessionDurations } from './useGetTherapistAvailableSessionDurations'

export default function SessionDurationChoiceScreen({
  navigation,
  route,
}: ClinicScreen<'SessionDurationChoice'>) {
  const t = useT()
  const { medicalAdminId, sessionType } = route.params
  const professional = useMedicalAdminWithBookingQuery({ medicalAdminId, locale: useLanguage() })
  const lengths = useGetTherapistAvailableSessionDurations(professional.data, sessionType)
  const pricing = usePricingForSession({ sessionType })
  const isEmpty = lengths.availableConfigurations.length === 0

  if (professional.isLoading || pricing.isInitialLoading || lengths.isFetchingTherapistAvailability)
    return <LoadingScreenContainer />
  if (!professional.data || !pricing.isKnown || (isEmpty && lengths.isIncomplete)) {
    return (
      <LoadFailureScreen
        title={t('medicalChat:mobileClinicBooking.availabilities.failed')}
        onRetry={() => Promise.all([professional.refetch(), pricing.refetch(), lengths.refetch()])}
      />
    )
  }

  return (
    <StepPage title={t('medicalChat:mobileClinicBooking.sessionDuration.title')}>
      {lengths.isIncomplete && <IncompleteNotice onRetry={lengths.refetch} />}
      {isEmpty && (
        <EmptyPlaceholder
          icon={{ visual: 'Calendar' }}
          title={t('commonMobile:dateSelector.error.title')}
          subtitle={t('commonMobile:dateSelector.error.message')}
        />
      )}
      {lengths.availableConfigurations.map((configuration) => {
        const search = slotSearchFor([medicalAdminId], sessionType, configuration)
        return (
          <Length
            key={configuration.duration}
            sessionType={sessionType}
            sessionDuration={configuration.duration}
            onPress={() => navigation.navigate('AvailabilitiesSelection', search)}
          />
        )
      })}
    </StepPage>
  )
}

interface LengthProps {
  sessionType: TherapistBookingSessionType
  sessionDuration: number
  onPress(): void
}

function Length({ sessionType, sessionDuration, onPress }: LengthProps) {
  const t = useT()
  const { price, currency, priceInCredits, isMemberPaying } = usePricingForSession({
    sessionType,
    sessionDuration,
  })
  const unpaid = price
    ? t('medicalChat:mobileClinicBooking.sessionDuration.credits', { count: priceInCredits })
    : t('medicalChat:mobileClinicBooking.therapist.free')
  return (
    <SelectOptionItem
      title={t('medicalChat:mobileClinicBooking.sessionDuration.minutes', { duration: sessionDuration })}
      subtitle={isMemberPaying ? localizePrice(price, currency) : unpaid}
      onPress={onPress}
    />
  )
}
