// The billing IBAN is the account that premiums are taken from.
import { ifMissing, ifNone, mutation, orNull, query, url, type Id } from '../../core/endpoints'
import { IbanType } from '../enums/payments'

export interface BillingIban {
  id?: Id
  iban: string
}

const billingIbanShape = { 'id?': 'id', iban: 'string' } as const

export const useCurrentBillingIbanQuery = query((userId: Id) => ({
  key: [{ userId }, 'currentBillingIban'],
  get: url<BillingIban | null>`/users/${userId}/user_current_billing_iban`,
  shape: orNull(billingIbanShape),
  recover: ifNone(null),
}))

interface NewBillingIban {
  userId: Id
  iban: string
  /** Without it, the account replaces the present one only once its mandate is signed. */
  forceCurrent?: boolean
}

export const useSetBillingIbanMutation = mutation({
  ifLost: 'again',
  inTurn: 'billing-iban',
  send: ({ userId, iban, forceCurrent }: NewBillingIban, { api }) =>
    api.post(url<{ id: Id }>`/ibans/${userId}/set_user_iban`, {
      iban,
      type: IbanType.Billing,
      force_current: forceCurrent,
    }),
  refresh: 'all',
})

export const useCurrentPaymentCardQuery = query((userId: Id) => ({
  key: ['currentPaymentCard', userId],
  get: url<{ id: Id; obfuscatedCardNumber: string } | null>`/users/${userId}/current_payment_card`,
  shape: orNull({ id: 'id', obfuscatedCardNumber: 'string' }),
  recover: ifNone(null),
}))

const NO_ACCOUNT = { currentBillingIban: null }

/** Without a billing IBAN, the contract is paid by card. */
export const useUserEmployeeContractCurrentPaymentMethodQuery = query((userId: Id) => ({
  key: ['UserEmployeeContractCurrentMethod', userId],
  get: url<{ currentBillingIban: BillingIban | null }>`/users/${userId}/payment_method`,
  shape: ifMissing({ currentBillingIban: orNull(billingIbanShape) }, NO_ACCOUNT),
  recover: ifNone(NO_ACCOUNT),
  rule: 'fixed',
}))
