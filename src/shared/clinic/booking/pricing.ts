import {
  useCreditsQuery,
  useSessionConfigurationsQuery,
  useSessionPricingQuery,
} from '@/api-sdk/clinic/booking'
import {
  Currency,
  type SessionConfiguration,
  type SessionPricing,
  type TherapistBookingSessionType,
  type TherapyCredits,
} from '@/api-sdk/clinic/bookingRecords'
import { formatAmountWithCurrency } from '@/foundation/money'
import type { ClinicT } from '../typed'

interface Answers {
  pricing?: SessionPricing
  configuration?: SessionConfiguration
  credits?: TherapyCredits
}

/** While the credits are unknown nobody counts as paying: nothing may be booked on that answer. */
export function priceSession({ pricing, configuration, credits }: Answers) {
  const price = (pricing?.amount ?? 0) * (configuration?.priceMultiplier || 1)
  const priceInCredits = configuration?.creditMultiplier || 1
  const remainingCredits = credits?.remaining ?? null
  return {
    price,
    currency: pricing?.currency ?? Currency.Eur,
    priceInCredits,
    remainingCredits,
    isMemberPaying: price > 0 && remainingCredits !== null && remainingCredits < priceInCredits,
  }
}

interface Wanted {
  sessionType: TherapistBookingSessionType
  /** In minutes. Without it, the price is that of the base length. */
  sessionDuration?: number
  enabled?: boolean
}

export function usePricingForSession({ sessionType, sessionDuration, enabled = true }: Wanted) {
  const configurations = useSessionConfigurationsQuery(sessionType, { enabled })
  const pricing = useSessionPricingQuery(sessionType, { enabled })
  const credits = useCreditsQuery({ enabled })
  const queries = [configurations, pricing, credits]
  const configuration = configurations.data?.find(({ duration }) => duration === sessionDuration)
  return {
    ...priceSession({ pricing: pricing.data, configuration, credits: credits.data }),
    configuration,
    /** All three answers are there, although a later refresh may have failed. */
    isKnown: queries.every(({ data }) => data !== undefined),
    isInitialLoading: queries.some(({ isLoading }) => isLoading),
    isFetching: queries.some(({ isFetching }) => isFetching),
    isError: queries.some(({ isError }) => isError),
    refetch: () => Promise.all(queries.map((one) => one.refetch())),
  }
}

export const localizePrice = (amount: number, currency = 'EUR') =>
  formatAmountWithCurrency(amount, null, { currency })

/** The line under a booking button: the sessions that the plan still includes, or else the price. */
export function freeSessionsOrPriceString(
  number: number | null,
  price: number,
  currency: string,
  t: ClinicT,
  options?: { offersMultipleSessions: boolean },
) {
  // A kind of session that costs nothing takes none of the plan's sessions either.
  if (!price) return t('medicalChat:mobileClinicBooking.therapist.free')
  if (number && number > 0)
    return t('medicalChat:mobileClinicBooking.therapist.freeSessions', { number, count: number })
  return t(
    options?.offersMultipleSessions
      ? 'medicalChat:mobileClinicBooking.therapist.priceWithMultipleSessions'
      : 'medicalChat:mobileClinicBooking.therapist.price',
    { price: localizePrice(price, currency) },
  )
}
