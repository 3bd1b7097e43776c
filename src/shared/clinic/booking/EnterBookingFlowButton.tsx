import { useSessionConfigurationsQuery } from '@/api-sdk/clinic/booking'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { BaseText, Card, HStack, Icon, VStack } from '@/design-system'
import { useT } from '../typed'
import { getSessionTypeName } from './labels'
import { freeSessionsOrPriceString, usePricingForSession } from './pricing'
import { SPECIALTIES_OF } from './sessionTypes'
import { TherapistNextAvailabilityLabel } from './TherapistNextAvailabilityLabel'
import { useEarliestAvailability } from './therapists/bookable'

interface Props {
  app: string
  sessionType: TherapistBookingSessionType
  /** Opens "BookingEntrypoint" with this session type, and the people whom the member may book for. */
  onPress(): void
}

/** It can be pressed at once. The next slot and the price each show only when they are known. */
export function EnterBookingFlowButton({ app, sessionType, onPress }: Props) {
  const t = useT()
  const { earliestAvailability, isLoading, error } = useEarliestAvailability(app, SPECIALTIES_OF[sessionType])
  const { isKnown, remainingCredits, price, currency } = usePricingForSession({ sessionType })
  const { data: lengths } = useSessionConfigurationsQuery(sessionType)

  return (
    <Card onPress={onPress}>
      <HStack gap="$px12" sx={{ alignItems: 'center', marginBottom: '$px12' }}>
        <Icon visual="VideoCall" size="size32" color="action500" />
        <BaseText weight="medium" sx={{ flex: 1 }}>
          {getSessionTypeName(sessionType, t)}
        </BaseText>
        <Icon visual="ArrowRightAlt" size="size16" color="grey500" />
      </HStack>
      {/* Both lines have their room from the start, so that what lies below doesn't move under the finger. */}
      <VStack gap="$px4" sx={{ minHeight: 44 }}>
        {!isLoading && !error && (
          <BaseText size="size14" color="grey700">
            <TherapistNextAvailabilityLabel
              nextAvailability={earliestAvailability}
              accentuate={<BaseText size="size14" weight="medium" />}
            />
          </BaseText>
        )}
        {isKnown && lengths && (
          <BaseText size="size14" color="grey700">
            {freeSessionsOrPriceString(remainingCredits, price, currency, t, {
              offersMultipleSessions: lengths.length > 1,
            })}
          </BaseText>
        )}
      </VStack>
    </Card>
  )
}
