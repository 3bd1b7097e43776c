import { useGetCancellationPolicyQuery, useSessionConfigurationsQuery } from '@/api-sdk/clinic/booking'
import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { Button, Loader, Screen, Text, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'
import { freeSessionsOrPriceString, usePricingForSession } from '../pricing'
import { afterProfile, type StepAfterProfile } from '../steps'

interface Props {
  sessionType: TherapistBookingSessionType
  medicalAdminId: string
  availableSessionDurations?: readonly number[]
  onContinue(step: StepAfterProfile): void
}

const note = { size: 'size14', color: 'grey700', textAlign: 'center' } as const

/** The foot of a profile that can be booked. Its button waits until the price is known. */
export function BookingCTA({ onContinue, ...offer }: Props) {
  const { sessionType, availableSessionDurations } = offer
  const t = useT()
  const { trackEvent } = useTracking()
  const { data: configurations } = useSessionConfigurationsQuery(sessionType)
  const step = configurations && afterProfile({ ...offer, configurations })
  // Where nobody asks for the length, the only one that is left has its own price.
  const sessionDuration = step?.[0] === 'AvailabilitiesSelection' ? step[1].sessionDuration : undefined
  const pricing = usePricingForSession({ sessionType, sessionDuration })
  const isTherapy = sessionType === TherapistBookingSessionType.Therapy
  const { data: policy } = useGetCancellationPolicyQuery({ sessionType }, { enabled: isTherapy })

  if (!pricing.isKnown || !step) {
    return (
      <Screen.FixedActionArea>
        {pricing.isError ? (
          <IncompleteNotice
            message={t('medicalChat:mobileClinicBooking.therapist.priceFailed')}
            onRetry={pricing.refetch}
          />
        ) : (
          <Loader color="brand" sx={{ marginVertical: '$px24' }} />
        )}
      </Screen.FixedActionArea>
    )
  }

  const asksForLength = step[0] === 'SessionDurationChoice'
  const book = () => {
    onContinue(step)
    if (!asksForLength || !availableSessionDurations)
      trackEvent({ name: 'button_clicked', properties: { name: 'therapist_profile_book' } })
  }

  const offersMultipleSessions = asksForLength || availableSessionDurations !== undefined
  const includedSessions = pricing.isMemberPaying ? 0 : pricing.remainingCredits
  return (
    <Screen.FixedActionArea>
      <Button size="lg" onPress={book}>
        {t('medicalChat:hpProfile.actions.listAvailabilities')}
      </Button>
      <VStack sx={{ marginTop: '$px8' }}>
        <Text {...note}>
          {freeSessionsOrPriceString(includedSessions, pricing.price, pricing.currency, t, {
            offersMultipleSessions,
          })}
        </Text>
        {isTherapy && policy && (
          <Text {...note}>
            {t('medicalChat:mobileClinicBooking.therapist.cancellationPolicy', {
              limit: policy.limitInHours,
            })}
          </Text>
        )}
      </VStack>
    </Screen.FixedActionArea>
  )
}
