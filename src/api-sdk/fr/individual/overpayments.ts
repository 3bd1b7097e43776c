import { ifMissing, mutation, query, url, wholeList, type Id } from '../../core'
import type { OverpaymentEventType } from '../enums/overpayments'

export interface ClaimBalance {
  userId: number
  /** In cents, and negative when the person owes money. */
  balance: number
}

export interface OverpaymentEventPublic {
  type: OverpaymentEventType
  eventDate: string
  overpaymentAmount: number | null
  repaymentAmount: number | null
  /** An insurance profile's id. */
  beneficiaryId: number
}

/** Of the whole household. It is never saved: a debt from the last visit may be paid by now. */
export const useClaimBalancesQuery = query((userId: Id) => ({
  key: ['claimBalances', userId],
  get: url<ClaimBalance[]>`/users/${userId}/claims_balances_public`,
  shape: wholeList({ userId: 'number', balance: 'number' }),
  saved: false,
  own: { staleTime: 0 },
}))

/** Takes the member's own profile, and answers for the household. */
export const useOverpaymentEventsQuery = query((insuranceProfileId: Id) => ({
  key: ['overpaymentEvents', insuranceProfileId],
  get: url<{
    overpaymentEventsPublic: OverpaymentEventPublic[]
  }>`/insurance_profiles/${insuranceProfileId}/overpayment_events_public`,
  shape: {
    overpaymentEventsPublic: ifMissing(
      wholeList({
        type: 'string',
        eventDate: 'string',
        'overpaymentAmount?': 'number',
        'repaymentAmount?': 'number',
        beneficiaryId: 'number',
      }),
      [],
    ),
  },
  saved: false,
  own: { staleTime: 0 },
}))

/** Repayments go to another account of the card service than premiums. */
export const useStripeClaimsPublicKeyQuery = query((userId: Id) => ({
  key: ['card_payment', 'claims_stripe_public_key', userId],
  get: url<{ stripePublicApiKey?: string | null }>`/card_payment/claims_stripe_public_key/${userId}`,
  shape: { 'stripePublicApiKey?': 'string' },
}))

type Intent<Secret extends string> = Record<'customerId' | 'customerEphemeralKeySecret' | Secret, string>

/** `userId` is the person who owes, and `amount` is in cents. */
export const useCreateOverpaymentIntentMutation = mutation({
  ifLost: 'again',
  send: ({ userId, amount }: { userId: Id; amount: number }, { api }) =>
    api.post(url<Intent<'paymentIntentClientSecret'>>`/users/${userId}/create_overpayment_intent`, {
      amount,
    }),
})

export const useCreateOverpaymentSetupIntentMutation = mutation({
  ifLost: 'again',
  send: ({ userId }: { userId: Id }, { api }) =>
    api.post(url<Intent<'setupIntentClientSecret'>>`/users/${userId}/create_overpayment_setup_intent`, {}),
})
