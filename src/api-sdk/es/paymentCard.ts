import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import { forCurrentUser, ifNone, mutation, orElse, orNull, query, url, type Id } from '../core/endpoints'
import type { Api } from '../core/http/Api'
import { QueryKeyTag } from './keys'

export interface EsPaymentCard {
  /** Without one, the member has no card. */
  id?: string | null
  displayName?: string | null
  lastFourDigits?: string | null
  isLocked?: boolean | null
  /** "physical" or "virtual". A card that doesn't tell may be made of plastic, and then needs its PIN. */
  formFactor: string
}

/** Days ("yyyy-mm-dd"), or null while it hasn't happened. */
export interface PaymentCardOnboardingStatus {
  firstTimeGreetingViewedDate: string | null
  pinCodeFirstViewedDate: string | null
}

const cardKey = (userId: Id | null) => ['useGetUserPaymentCard', userId]
const ONBOARDING_KEY = [QueryKeyTag.UserApi, 'useGetUserPaymentCardOnboardingStatus']

/** Null for a member without one. */
export const useGetUserPaymentCard = forCurrentUser(
  query((userId: Id) => ({
    key: cardKey(userId),
    get: url<EsPaymentCard | null>`/users/${userId}/payment_card`,
    shape: orNull({
      'id?': 'string',
      'displayName?': 'string',
      'lastFourDigits?': 'string',
      'isLocked?': 'boolean',
      formFactor: orElse('string', 'physical'),
    }),
    recover: ifNone(null),
  })),
)

export const useGetHealthyBenefitsPaymentCardOnboardingStatus = forCurrentUser(
  query((userId: Id) => ({
    key: ONBOARDING_KEY,
    get: url<PaymentCardOnboardingStatus>`/users/${userId}/payment_card/onboarding_status`,
    shape: { 'firstTimeGreetingViewedDate?': 'string', 'pinCodeFirstViewedDate?': 'string' },
  })),
)

export const useUpdateHealthyBenefitsPaymentCardOnboardingStatusMutation = mutation({
  ifLost: 'again',
  send: (days: Partial<PaymentCardOnboardingStatus>, { api, userId }) =>
    api.post(url`/users/${userId}/payment_card/onboarding_status`, convertObjectKeysToSnakeCase(days)),
  edits: (days) => [
    { key: ONBOARDING_KEY, to: (status: PaymentCardOnboardingStatus) => ({ ...status, ...days }) },
  ],
  refresh: () => [[QueryKeyTag.UserApi]],
})

const lockMutation = (isLocked: boolean) =>
  mutation({
    ifLost: 'again',
    inTurn: 'card-lock',
    async send({ cardId }: { cardId: string }, { api, cache, userId }) {
      await api.post(url`/users/${userId}/${isLocked ? 'lock' : 'unlock'}_payment_card/${cardId}`, {})
      // What the server has confirmed shows even if the card can't be loaded again.
      cache.setQueryData<EsPaymentCard>(cardKey(userId), (card) => card && { ...card, isLocked })
    },
    refresh: () => [[QueryKeyTag.UserApi]],
  })

export const useLockUserPaymentCardMutation = lockMutation(true)
export const useUnlockUserPaymentCardMutation = lockMutation(false)

/** An RSA key, as DER in Base64. Each reveal fetches it anew, and it leaves the cache with its last reader. */
const publicKeyQuery = (name: string, secret: 'pin' | 'pan') =>
  query(() => ({
    key: [name],
    get: url<string>`/healthy_benefits/cards/${secret}_reveal_public_key`,
    raw: true,
    shape: 'string',
    saved: false,
    own: { staleTime: 0, gcTime: 0 },
  }))

export const usePaymentCardPinRevealPublicKey = publicKeyQuery('paymentCardPinRevealPublicKey', 'pin')
export const usePaymentCardPanRevealPublicKey = publicKeyQuery('paymentCardPanRevealPublicKey', 'pan')

// These two are neither queries nor mutations, since the cache would hold on to their answers.

export const getPinReveal = (rawApi: Api, cardId: string, wrappedKey: string) =>
  rawApi.get<{ encrypted_pin_block: string; token: string }>(
    url`/healthy_benefits/cards/${cardId}/reveal_pin?encrypted_aes_key=${wrappedKey}`,
  )

export const getPanReveal = (rawApi: Api, cardId: string, wrappedKey: string) =>
  rawApi.get<{ encrypted_data: string; password: string }>(
    url`/healthy_benefits/cards/${cardId}/reveal_pan?encrypted_aes_key=${wrappedKey}`,
  )
