import { Logger } from '@/foundation/logger'
import { currentLanguage } from '@/foundation/texts'
import { convertObjectKeysToSnakeCase, mutation, orElse, query, search, url, type Tools } from '../core'
import { isSameId } from '../core/cache/keys'
import { sendAndCheck } from '../core/sendAndCheck'
import { shaped } from '../core/shape'
import type {
  BookingPaymentIntent,
  TherapistBookingRequest,
  TherapistBookingSession,
  TherapistBookingSessionType,
} from './bookingRecords'
import { allAfterSuccess } from './keys'

export const sessionShape = {
  id: 'string',
  sessionType: 'string',
  startsAt: 'string',
  endsAt: 'string',
  'confirmedAt?': 'string',
  'validationLimitAt?': 'string',
  'stripeIntentId?': 'string',
  'expert?': { id: 'string', 'fullName?': 'string', 'professions?': ['string'] },
  'bookedForUser?': { appUserId: 'string', firstName: orElse('string', ''), lastName: orElse('string', '') },
  nPastNormalSessionsWithExpert: orElse('number', 0),
} as const

export const getUserSessionsQueryMainKey = () => ['useGetUserSessionsQuery']
export const getUserSessionsQueryKey = (locale: string, futureOnly: boolean, includeUnconfirmed: boolean) => [
  ...getUserSessionsQueryMainKey(),
  locale,
  futureOnly,
  includeUnconfirmed,
]

interface SessionsParams {
  locale: string
  futureOnly?: boolean
  /** With the invitations. */
  includeUnconfirmed?: boolean
}

const sessionsOf = ({ locale, futureOnly = false, includeUnconfirmed = false }: SessionsParams) =>
  search<TherapistBookingSession[]>('/clinic/member_booking/sessions', {
    locale,
    future_only: futureOnly,
    include_unconfirmed: includeUnconfirmed,
  })

export const useGetUserSessionsQuery = query((asked: SessionsParams) => ({
  key: getUserSessionsQueryKey(asked.locale, asked.futureOnly ?? false, asked.includeUnconfirmed ?? false),
  get: sessionsOf(asked),
  shape: [sessionShape],
}))

/** The answer changes as the session comes nearer, so it is never reused. */
export const useSessionCanBeRefundedQuery = query(({ sessionId }: { sessionId: string | undefined }) => ({
  key: ['useSessionCanBeRefundedQuery', sessionId],
  get: url<boolean>`/clinic/member_booking/sessions/${sessionId}/can_be_refunded`,
  shape: 'boolean',
  saved: false,
  own: { staleTime: 0, gcTime: 0 },
}))

/** The failure is logged, and still reaches the caller. */
export const loggedAs = (message: string) => (error: unknown) => {
  Logger.error(message, { error })
  throw error
}

interface Booking {
  /** The professional's `therapistBookingTherapistId`. */
  therapistId: string
  booking: TherapistBookingRequest
  timeZone: string
}

export const useBookSessionMutation = mutation({
  ifLost: 'callerAsks',
  send: ({ therapistId, booking, timeZone }: Booking, { api }) =>
    api
      .post(
        url<{ sessionId: string }>`/clinic/member_booking/therapists/${therapistId}/book`,
        convertObjectKeysToSnakeCase({
          ...booking,
          sessionTime: booking.sessionTime.toISOString(),
          timeZone,
        }),
      )
      .then((booked) => shaped(booked, { sessionId: 'string' }))
      .catch(loggedAs('Error when booking session')),
  refresh: 'all',
})

interface Purchase {
  sessionType: TherapistBookingSessionType
  sessionDuration: number
}

export const useCreateStripeIntentMutation = mutation({
  ifLost: 'again',
  send: ({ sessionType, sessionDuration }: Purchase, { api }) => {
    Logger.info('💰 Stripe: Fetching payment intent')
    return api
      .post(url<BookingPaymentIntent>`/clinic/member_booking/stripe/intent`, {
        preferred_locales: [currentLanguage()],
        session_type: sessionType,
        session_duration: sessionDuration,
      })
      .catch((error: Error) => loggedAs(`useCreateStripeIntentMutation error: ${error.message}`)(error))
  },
})

/** The payment is known only in the press that confirms, so its id comes with the call. */
export const useConfirmSessionInviteMutation = mutation({
  ifLost: 'callerAsks',
  send: ({ sessionId, stripeIntentId }: { sessionId: string; stripeIntentId?: string }, { api }) =>
    api
      .post(url`/clinic/member_booking/sessions/${sessionId}/confirm_invite`, {
        stripe_intent_id: stripeIntentId,
      })
      .catch(loggedAs('Error when confirming session invite')),
  refresh: allAfterSuccess,
})

/** The server refuses a second end, so after a lost answer only the list tells: what has ended isn't in it. */
function endSession(sessionId: string, end: 'cancel_invite' | 'cancel_with_policy', { api }: Tools) {
  const listed = sessionsOf({ locale: currentLanguage(), includeUnconfirmed: true })
  return sendAndCheck(
    () => api.post(url`/clinic/member_booking/sessions/${sessionId}/${end}`),
    async () => (await api.get(listed)).every(({ id }) => !isSameId(id, sessionId)),
  )
}

export const useCancelSessionInviteMutation = mutation({
  ifLost: 'settled',
  send: (sessionId: string, tools) =>
    endSession(sessionId, 'cancel_invite', tools).catch(loggedAs('Error when cancelling session invite')),
  refresh: 'all',
})

export const useCancelSessionWithPolicyMutation = mutation({
  ifLost: 'settled',
  send: (sessionId: string, tools) =>
    endSession(sessionId, 'cancel_with_policy', tools).catch(
      loggedAs('Error when cancelling session with policy'),
    ),
  refresh: 'all',
})

export interface SessionRating {
  sessionId: string
  rating?: number
  discussionRating?: number
  effectivenessRating?: number
  comment?: string
}

export const useCreateTherapistBookingSessionRatingMutation = mutation({
  ifLost: 'unknown',
  send: ({ sessionId, ...answers }: SessionRating, { api }) =>
    api
      .post(url`/clinic/member_booking/sessions/${sessionId}/rate`, convertObjectKeysToSnakeCase(answers))
      .catch((error: Error) => {
        Logger.error('Error when creating new therapist session booking rating', { error })
        throw error
      }),
})
