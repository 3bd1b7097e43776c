import { Logger } from '@/foundation/logger'
import { query, url, wholeList, type Id } from '../core'
import type {
  CancellationPolicy,
  SessionConfiguration,
  SessionPricing,
  TherapistBookingSessionType,
  TherapyCredits,
  TherapyCreditStatus,
} from './bookingRecords'

export const getTherapyCreditsKey = () => ['therapy-credits']
export const getTherapyCreditStatusKey = (id: Id) => ['therapy-credit-status', id]
export const getTherapyPricingsKey = () => ['therapy-pricings']

// Whether the member pays is decided on these answers, so none of them comes back from the disk.

export const useCreditsQuery = query(() => ({
  key: getTherapyCreditsKey(),
  get: url<TherapyCredits>`/clinic/member_booking/credits`,
  shape: { remaining: 'number', used: 'number' },
  saved: false,
  onFailure: (error) => Logger.error('Error when retrieving user credits', { error }),
}))

export const useUserCreditStatusQuery = query((id: Id) => ({
  key: getTherapyCreditStatusKey(id),
  get: url<TherapyCreditStatus>`/clinic/member_booking/user_credit/status/${id}`,
  shape: { status: 'string' },
  saved: false,
  own: { refetchInterval: 1000 },
  onFailure: (error) => Logger.error('Error when retrieving user credit status', { error }),
}))

export const useSessionPricingQuery = query((sessionType: TherapistBookingSessionType | undefined) => ({
  key: ['useSessionPricingQuery', sessionType],
  get: url<SessionPricing>`/clinic/member_booking/session_pricing?session_type=${sessionType}`,
  shape: { 'amount?': 'number', 'currency?': 'string' },
  saved: false,
  onFailure: (error) => Logger.error('Error when retrieving session price', { error }),
}))

export const useSessionConfigurationsQuery = query((sessionType: TherapistBookingSessionType) => ({
  key: ['useSessionConfigurationsQuery', sessionType],
  get: url<SessionConfiguration[]>`/clinic/member_booking/session_configurations?session_type=${sessionType}`,
  // A length that was left out would be priced as the base length.
  shape: wholeList({ duration: 'number', 'priceMultiplier?': 'number', 'creditMultiplier?': 'number' }),
  saved: false,
  onFailure: (error) => Logger.error('Error when retrieving session configurations', { error }),
}))

export const useGetCancellationPolicyQuery = query(
  ({ sessionType }: { sessionType: TherapistBookingSessionType | undefined }) => ({
    key: ['useGetCancellationPolicyQuery', sessionType],
    get: url<CancellationPolicy>`/clinic/member_booking/cancellation_policy?session_type=${sessionType}`,
    shape: { limitInHours: 'number' },
    own: { staleTime: 600_000 },
  }),
)
