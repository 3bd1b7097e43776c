import { useState } from 'react'
import type { TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { Loader, Text, TextButton } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT, type ClinicT } from '../../typed'
import { localizePrice, usePricingForSession } from '../pricing'
import { CoverageBottomSheet } from './CoverageBottomSheet'
import { SummaryFact } from './SummaryFact'

type Pricing = ReturnType<typeof usePricingForSession>

function creditsLine({ isMemberPaying, priceInCredits, remainingCredits }: Pricing, t: ClinicT) {
  if (!isMemberPaying)
    return t('medicalChat:mobileClinicBooking.summary.usesCredits', {
      count: priceInCredits,
      remaining: remainingCredits,
    })
  if (!remainingCredits) return t('medicalChat:mobileClinicBooking.summary.noCreditsLeft')
  return t('medicalChat:mobileClinicBooking.summary.tooFewCredits', {
    needed: priceInCredits,
    remaining: remainingCredits,
  })
}

export function PriceFact(wanted: { sessionType: TherapistBookingSessionType; sessionDuration: number }) {
  const t = useT()
  const pricing = usePricingForSession(wanted)
  const [isCoverageShown, setIsCoverageShown] = useState(false)

  if (pricing.isError)
    return (
      <IncompleteNotice
        message={t('medicalChat:mobileClinicBooking.summary.priceUnknown')}
        onRetry={pricing.refetch}
      />
    )
  if (!pricing.isKnown) return <Loader size="sm" />
  if (!pricing.price)
    return <SummaryFact icon="Wallet" title={t('medicalChat:mobileClinicBooking.therapist.free')} />

  const title = pricing.isMemberPaying
    ? t('medicalChat:mobileClinicBooking.summary.price', {
        price: localizePrice(pricing.price, pricing.currency),
      })
    : t('medicalChat:mobileClinicBooking.summary.included')
  return (
    <SummaryFact icon="Wallet" title={title}>
      <Text color="grey700">{creditsLine(pricing, t)}</Text>
      <TextButton color="action700" onPress={() => setIsCoverageShown(true)}>
        {t('medicalChat:mobileClinicBooking.summary.coverageDetails.open')}
      </TextButton>
      <CoverageBottomSheet isVisible={isCoverageShown} onClose={() => setIsCoverageShown(false)} />
    </SummaryFact>
  )
}
