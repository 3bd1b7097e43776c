/*
 * Tells what a session costs the member: nothing, sessions from the plan or an amount of money.
 * PriceFact gets the pricing for the kind and length and settles error, loading and free before it
 * shows the full fact. For a paying member it adds two hints, each of which decides by itself
 * whether it applies: that the plan may cover the session by its date, and how to move a session
 * already booked. The coverage sheet opens from here and its visibility is the only state.
 */
import { millisecondsInHour } from 'date-fns/constants'
import { useState } from 'react'
import { useCreditsQuery, useGetCancellationPolicyQuery } from '@/api-sdk/clinic/booking'
import type { TherapistBookingSession, TherapistBookingSessionType } from '@/api-sdk/clinic/bookingRecords'
import { listedSoFar } from '@/api-sdk/core'
import { Loader, Text, TextButton } from '@/design-system'
import { createDate, hasStarted } from '@/foundation/dates'
import { useNow, useToday } from '@/foundation/today'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useT, type ClinicT } from '../../typed'
import { useBookingConfiguration } from '../BookingConfiguration'
import { localizePrice, usePricingForSession } from '../pricing'
import { CoverageBottomSheet } from './CoverageBottomSheet'
import { SummaryFact } from './SummaryFact'
import { useSession } from './useSession'

type Pricing = ReturnType<typeof usePricingForSession>

/**
 * With a price of 2 credits, a paying member who has 1 left gets tooFewCredits and one with 0 gets
 * noCreditsLeft. A member who isn't paying sees what is used and what remains.
 */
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

/** Who moves a session books the new hour first, so as not to lose it, and would pay for what cancelling gives back. */
function HowToMove({ sessionType }: { sessionType: TherapistBookingSessionType }) {
  const t = useT()
  const now = useNow()
  // Nothing is asked: the list from which the member comes has brought them.
  const sessions = listedSoFar(useSession(undefined).query.data)
  const limit = useGetCancellationPolicyQuery({ sessionType }).data?.limitInHours
  // Only a confirmed session of the same kind, not paid by card and still further away than the
  // limit, would return its credits. With a limit of 24 hours, one in 25 hours counts and one in
  // exactly 24 doesn't. While the limit is unknown, none does.
  const givesBack = (session: TherapistBookingSession) =>
    session.sessionType === sessionType &&
    Boolean(session.confirmedAt) &&
    !session.stripeIntentId &&
    limit !== undefined &&
    createDate(session.startsAt).getTime() - now > limit * millisecondsInHour
  if (!sessions.some(givesBack)) return null
  return <Text color="grey700">{t('medicalChat:mobileClinicBooking.summary.howToMove')}</Text>
}

/** The included sessions are counted as of today, and by the session's own day there may be new ones. */
function FreeLater({ start }: { start: string }) {
  const t = useT()
  // With today as 2025-06-10, the first four characters give 2025 and the date becomes 2026-01-01.
  const nextYear = `${Number(useToday().slice(0, 4)) + 1}-01-01`
  const { coverStart } = useBookingConfiguration()
  const credits = useCreditsQuery().data
  const date = coverStart ?? nextYear
  // A known start of cover is enough by itself. Without one, the plan must include at least one
  // session, and used ones count, since they show that there is an allowance to renew.
  const hasSome = coverStart || (credits && credits.remaining + credits.used > 0)
  // With 2026-01-01 as the date, a session on 2026-01-05 gets the hint and one on 2025-12-20
  // doesn't.
  if (!hasSome || !hasStarted(date, start)) return null
  return <Text color="grey700">{t('medicalChat:mobileClinicBooking.summary.freeLater', { date })}</Text>
}

interface Props {
  sessionType: TherapistBookingSessionType
  sessionDuration: number
  start: string
}

/**
 * The rest holds just the kind and the length, which is what the pricing is asked for; start
 * serves the hint about later cover.
 */
export function PriceFact({ start, ...wanted }: Props) {
  const t = useT()
  const pricing = usePricingForSession(wanted)
  const [isCoverageShown, setIsCoverageShown] = useState(false)

  // The error is checked before isKnown, so that a failed request offers a retry instead of an
  // endless loader.
  if (pricing.isError)
    return (
      <IncompleteNotice
        message={t('medicalChat:mobileClinicBooking.summary.priceUnknown')}
        onRetry={pricing.refetch}
      />
    )
  if (!pricing.isKnown) return <Loader size="sm" />
  // A price of 0 ends here, without a credits line, hints or the coverage sheet.
  if (!pricing.price)
    return <SummaryFact icon="Wallet" title={t('medicalChat:mobileClinicBooking.therapist.free')} />

  // From here on there is a price, so not paying means that the plan covers it.
  const title = pricing.isMemberPaying
    ? t('medicalChat:mobileClinicBooking.summary.price', {
        price: localizePrice(pricing.price, pricing.currency),
      })
    : t('medicalChat:mobileClinicBooking.summary.included')
  return (
    <SummaryFact icon="Wallet" title={title}>
      <Text color="grey700">{creditsLine(pricing, t)}</Text>
      {pricing.isMemberPaying && (
        <>
          <FreeLater start={start} />
          <HowToMove sessionType={wanted.sessionType} />
        </>
      )}
      <TextButton color="action700" onPress={() => setIsCoverageShown(true)}>
        {t('medicalChat:mobileClinicBooking.summary.coverageDetails.open')}
      </TextButton>
      <CoverageBottomSheet isVisible={isCoverageShown} onClose={() => setIsCoverageShown(false)} />
    </SummaryFact>
  )
}
