import { useApiSdk, type Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { PaymentStatus } from '@/api-sdk/fr/enums/payments'
import {
  useCreateContractPaymentIntentMutation,
  useStripePublicKeyQuery,
} from '@/api-sdk/fr/individual/contractPayments'
import type { CardPayment } from '@/shared/common-mobile/payments/takePayment'
import { useCardPayment } from '@/shared/common-mobile/payments/useCardPayment'
import { useFrNavigation } from '../../../typed'
import { sheetOptions } from './sheetOptions'

interface ContractPayment {
  contractId: Id
  contractType: ContractType
  /** In cents. */
  amount: number
  /** What the contract's balance was when the sum was shown. */
  balance?: number
  /** Keeps the card for later debits. */
  setupFutureUsage?: 'off_session'
  force?: boolean
  prepare?: CardPayment['prepare']
}

/** All that is due on one contract is one debt, whichever page asks for it. */
export const premiumOf = (contractType: ContractType, contractId: Id | undefined) =>
  `premium-${contractType}-${contractId}`

/**
 * Pays on a contract by card. `pay` takes a function, which may first create the contract.
 */
export function useContractPayment(debt: Parameters<typeof useCardPayment>[0], onPaid: () => void) {
  const sdk = useApiSdk()
  const navigation = useFrNavigation()
  const createIntent = useCreateContractPaymentIntentMutation({ gcTime: 0 })
  const payment = useCardPayment(debt, onPaid, () => navigation.isFocused())

  const pay = (arrange: () => Promise<ContractPayment>) =>
    payment.pay(async () => {
      const { prepare, ...asked } = await arrange()
      // The contract may be only a moment old, so its key can't come from a provider above.
      const { stripePublicApiKey } = await useStripePublicKeyQuery.fetch(
        sdk,
        asked.contractType,
        asked.contractId,
      )
      if (!stripePublicApiKey) throw new Error('Card payment is unavailable')
      return {
        ...sheetOptions(stripePublicApiKey),
        amount: asked.amount,
        prepare,
        async createIntent() {
          const intent = await createIntent.mutateAsync(asked)
          return intent.status === PaymentStatus.Succeeded ? 'paid' : intent
        },
      }
    })

  return { ...payment, pay }
}
