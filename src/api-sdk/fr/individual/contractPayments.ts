import { mutation, orNull, query, search, url, type Id } from '../../core'
import type { ContractType } from '../enums/contracts'
import type { PaymentStatus, PaymentType } from '../enums/payments'
import { getContractUrlPrefix } from './contractHelpers'

export const useStripePublicKeyQuery = query((contractType: ContractType, contractId: Id) => ({
  key: ['payments', `${contractType}_contracts`, 'stripe_public_key', contractId],
  get: url<{
    stripePublicApiKey?: string | null
  }>`/payments/${contractType}_contracts/${contractId}/stripe_public_key`,
  shape: { 'stripePublicApiKey?': 'string' },
}))

interface ContractPayment {
  contractType: ContractType
  contractId: Id
  /** In cents. */
  amount: number
  /** Keeps the card for later debits. */
  setupFutureUsage?: 'off_session'
  force?: boolean
}

interface ContractPaymentIntent {
  /** "succeeded" when the saved card has paid already. */
  status: PaymentStatus
  customerId: string
  customerEphemeralKeySecret: string
  paymentIntentClientSecret: string
}

export const useCreateContractPaymentIntentMutation = mutation({
  send: async ({ contractType, contractId, amount, setupFutureUsage, force }: ContractPayment, { api }) =>
    api.post(
      url<ContractPaymentIntent>`/${getContractUrlPrefix(contractType)}/${contractId}/payment_intents`,
      {
        amount,
        setup_future_usage: setupFutureUsage,
        force,
      },
    ),
})

/** What is left to pay on a contract, in cents. It is never saved: it may be paid by the next visit. */
export const useContractBalanceQuery = query((contractId: Id, contractType: ContractType) => ({
  key: ['Balance', contractId, contractType],
  get: url<{
    balanceWithoutControlledDebt: number
  }>`/${getContractUrlPrefix(contractType)}/${contractId}/balance`,
  shape: { balanceWithoutControlledDebt: 'number' },
  saved: false,
  own: { gcTime: 0 },
}))

/** The insurer's account, to which a member can transfer what is due on a contract. */
export interface CreditTransferIban {
  iban: string
  bic?: string | null
}

export const useContractCreditTransferIbanQuery = query((contractId: Id, contractType: ContractType) => ({
  key: ['CreditTransferIban', contractId, contractType],
  get: url<CreditTransferIban | null>`/${getContractUrlPrefix(contractType)}/${contractId}/credit_transfer_iban`,
  shape: orNull({ iban: 'string', 'bic?': 'string' }),
  saved: false,
}))

export const useLastPaymentQuery = query(
  (contractType: ContractType, contractId: Id, type: PaymentType | undefined) => ({
    key: ['LastPayment', contractId, contractType, type],
    get: search(
      url<{
        status: PaymentStatus
      } | null>`/${getContractUrlPrefix(contractType)}/${contractId}/payments/last`,
      { type },
    ),
    shape: orNull({ status: 'string' }),
    saved: false,
    own: { gcTime: 0 },
  }),
)
