import {
  ApiError,
  isRefusal,
  mutation,
  orNull,
  orZero,
  query,
  search,
  UnconfirmedError,
  url,
  type Id,
} from '../../core'
import { knownBefore, orUnconfirmed, sendOrFind } from '../../core/sendAndCheck'
import type { ContractType } from '../enums/contracts'
import { PaymentStatus, type PaymentType } from '../enums/payments'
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
  /** The contract's balance when the member was asked for this sum, which may be a part of it. A first premium has none. */
  balance?: number
  /** Keeps the card for later debits. */
  setupFutureUsage?: 'off_session'
  /** For a first premium, which isn't due yet. */
  force?: boolean
}

type ContractPaymentIntent =
  | {
      status: Exclude<PaymentStatus, typeof PaymentStatus.Succeeded>
      customerId: string
      customerEphemeralKeySecret: string
      paymentIntentClientSecret: string
    }
  /** The saved card has paid already. */
  | { status: typeof PaymentStatus.Succeeded }

const balanceOf = (contractType: ContractType, contractId: Id) =>
  url<{
    balanceWithoutControlledDebt: number
  }>`/${getContractUrlPrefix(contractType)}/${contractId}/balance`

/** The server may charge a saved card at once. After a lost answer, a lower debt tells that it has. */
export const useCreateContractPaymentIntentMutation = mutation({
  ifLost: 'settled',
  async send(
    { contractType, contractId, amount, balance, setupFutureUsage, force }: ContractPayment,
    { api },
  ) {
    const readDue = async () =>
      Number((await api.get(balanceOf(contractType, contractId))).balanceWithoutControlledDebt ?? 0)
    const dueBefore = await knownBefore(readDue())
    // It may have been paid since, and a saved card pays without another look.
    if (balance !== undefined && dueBefore !== undefined && dueBefore < balance)
      throw new ApiError(400, 'Less is due by now')
    return sendOrFind(
      () =>
        api.post(
          url<ContractPaymentIntent>`/${getContractUrlPrefix(contractType)}/${contractId}/payment_intents`,
          {
            amount,
            setup_future_usage: setupFutureUsage,
            force,
          },
        ),
      async (failure) => {
        if (isRefusal(failure)) return undefined
        const due = await orUnconfirmed(readDue())
        if (dueBefore !== undefined && due < dueBefore) return { status: PaymentStatus.Succeeded }
        // It may not have heard of its own payment yet.
        throw new UnconfirmedError()
      },
    )
  },
  // Whoever tries again sees what is still due.
  refresh: ({ contractId }, _tools, error) => (error ? [['Balance', contractId]] : []),
})

/** What is left to pay on a contract, in cents. It is never saved: it may be paid by the next visit. */
export const useContractBalanceQuery = query((contractId: Id, contractType: ContractType) => ({
  key: ['Balance', contractId, contractType],
  get: balanceOf(contractType, contractId),
  // It is left out when nothing is due.
  shape: { balanceWithoutControlledDebt: orZero },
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
