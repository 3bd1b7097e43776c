import { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { KivoFrApps } from '@/api-sdk/core'
import { Avatar, Box } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { localizePrice, usePricingForSession } from '@/shared/clinic/booking/pricing'
import { useTherapistsSortedByAvailability } from '@/shared/clinic/booking/therapists/bookable'
import { useIsCoveredToday } from '../../../policy/useMyCoverPeriod'
import { useT } from '../../../typed'
import { BaseCard } from './BaseCard'
import { therapistPair } from './therapistPair'

const TAGS = ['mental_wellbeing', 'sleep_disorder', 'stress', 'phobia'] as const

function TherapistsPicture() {
  const { therapists } = useTherapistsSortedByAvailability({
    app: KivoFrApps.KivoInsurance,
    languages: [useLanguage()],
  })
  const pair = therapistPair(therapists)
  if (!pair) return <Avatar size="size60" emoji="🧑‍⚕️" backgroundColor="pink50" />
  return (
    <Box sx={{ width: 60, height: 60 }}>
      <Avatar withBorder size="size32" imageURL={pair.back} sx={{ position: 'absolute', top: 0, right: 0 }} />
      <Avatar
        withBorder
        size="size32"
        imageURL={pair.front}
        sx={{ position: 'absolute', bottom: 0, left: 0 }}
      />
    </Box>
  )
}

/** "Included" holds only while the cover runs and the plan has a session left. */
function useCostTraits() {
  const t = useT()
  const isCoveredToday = useIsCoveredToday()
  const { isKnown, isMemberPaying, price, currency } = usePricingForSession({
    sessionType: TherapistBookingSessionType.Therapy,
  })
  if (!isKnown) return []
  if (!isMemberPaying) {
    const title = t('app:triageMedicalConversation.video.traits.included')
    return isCoveredToday ? [{ icon: 'RoundedCheck', title } as const] : []
  }
  const title = t('medicalChat:mobileClinicBooking.therapist.priceWithMultipleSessions', {
    price: localizePrice(price, currency),
  })
  return [{ icon: 'Wallet', title } as const]
}

export function TherapyCard({ onPress }: { onPress?: () => void }) {
  const t = useT()
  const costTraits = useCostTraits()
  return (
    <BaseCard
      image={<TherapistsPicture />}
      title={t('app:triageMedicalConversation.video.therapy.title')}
      traits={[
        { icon: 'Calendar', title: t('app:triageMedicalConversation.video.traits.fromToday') },
        ...costTraits,
      ]}
      tags={TAGS.map((tag) => t(`app:triageMedicalConversation.video.tags.${tag}`))}
      onPress={onPress}
    />
  )
}
