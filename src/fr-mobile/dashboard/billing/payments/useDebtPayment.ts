import { useQueryClient } from '@tanstack/react-query'
import type { Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useContractBalanceQuery } from '@/api-sdk/fr/individual/contractPayments'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { showToast } from '@/design-system'
import { usePolling } from '@/foundation/usePolling'
import { useIsAwaited } from '@/shared/common-mobile/payments/useCardPayment'
import { getAmountDue } from '../../../pricing/amountDue'
import { useT } from '../../../typed'
import { premiumOf, useContractPayment } from '../card-payment/useContractPayment'

/** What is due on a contract, in cents. Any sum but the one that was paid here shows that the server has heard of it. */
export function useDebt(contractId: Id | undefined, contractType: ContractType) {
  const debt = useContractBalanceQuery(contractId, contractType, { select: getAmountDue })
  useIsAwaited({ purpose: premiumOf(contractType, contractId), owed: debt.data })
  return debt
}

interface Options {
  /** A debit is paying it already. */
  isBeingPaid?: boolean
  /** The card also pays the next premiums. */
  keepsCard?: boolean
  /** Without it, a short message thanks the member. */
  onPaid?(): void
}

/** Pays what is due on a contract by card. */
export function useDebtPayment(
  contractId: Id,
  contractType: ContractType,
  amount: number,
  { isBeingPaid, keepsCard, onPaid }: Options = {},
) {
  const t = useT()
  const cache = useQueryClient()
  const refetch = () =>
    Promise.all([
      cache.invalidateQueries({ queryKey: [QueryKeyTag.IndividualApi] }),
      cache.invalidateQueries({ queryKey: useContractBalanceQuery.getKey(contractId, contractType) }),
    ])
  const thank = () => showToast({ variant: 'positive', message: t('app:paymentOptions.paid') })
  const payment = useContractPayment(
    { purpose: premiumOf(contractType, contractId), owed: amount },
    onPaid ?? thank,
  )
  usePolling({ isFetching: false, refetch }, { interval: 3000, tries: 100, enabled: payment.isAwaited })

  async function pay() {
    const setupFutureUsage = keepsCard ? 'off_session' : undefined
    await payment.pay(async () => ({ contractId, contractType, amount, setupFutureUsage }))
    // Whatever became of it, the debt may have changed.
    void refetch()
  }

  /** Why it can't be paid now. */
  const hold = payment.isAwaited ? ('awaited' as const) : isBeingPaid && ('beingPaid' as const)
  return { ...payment, pay, hold }
}
