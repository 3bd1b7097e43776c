import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useCurrentUserId, useInvalidateQueryResource, type Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { useContractBalanceQuery } from '@/api-sdk/fr/individual/contractPayments'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { showToast } from '@/design-system'
import { usePolling } from '@/foundation/usePolling'
import { useIsAwaited, useWasPaid } from '@/shared/common-mobile/payments/useCardPayment'
import { getAmountDue } from '../../../pricing/amountDue'
import { useT } from '../../../typed'
import { premiumOf, useContractPayment } from '../card-payment/useContractPayment'
import { isBeingPaid, isYetToBeDebited } from './paymentHistory'

/** What is due on a contract, in cents. Any sum but the one that was paid here shows that the server has heard of it. */
export function useDebt(contractId: Id | undefined, contractType: ContractType) {
  const debt = useContractBalanceQuery(contractId, contractType, { select: getAmountDue })
  useIsAwaited({ purpose: premiumOf(contractType, contractId), owed: debt.data })
  return debt
}

/** What is unpaid on a contract, in cents, unless it has just been paid here or a debit is about to take it. */
export function useOverdue(contractId: Id | undefined, contractType: ContractType) {
  const debt = useDebt(contractId, contractType)
  const history = useIndividualBillingHistoryQuery(useCurrentUserId())
  const wasPaid = useWasPaid()(premiumOf(contractType, contractId))
  const contract = contractId && { contractId, contractType }
  const isDebited =
    contract &&
    debt.data &&
    history.data &&
    (isBeingPaid(history.data, contract) || isYetToBeDebited(history.data, contract, debt.data))
  return { isLoading: debt.isLoading || history.isLoading, amount: wasPaid || isDebited ? 0 : debt.data }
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
  const refresh = useInvalidateQueryResource()
  const refetch = () =>
    Promise.all([
      refresh(QueryKeyTag.IndividualApi),
      cache.invalidateQueries({ queryKey: useContractBalanceQuery.getKey(contractId, contractType) }),
    ])
  const thank = () => showToast({ variant: 'positive', message: t('app:paymentOptions.paid') })
  const payment = useContractPayment(
    { purpose: premiumOf(contractType, contractId), owed: amount },
    onPaid ?? thank,
  )
  const { isAwaited } = payment
  usePolling({ isFetching: false, refetch }, { interval: 3000, tries: 100, enabled: isAwaited })
  // A claim that waits for the money goes on once the server has heard of it.
  useEffect(
    () => (isAwaited ? () => void refresh(QueryKeyTag.InsuranceApi) : undefined),
    [isAwaited, refresh],
  )

  async function pay() {
    const setupFutureUsage = keepsCard ? 'off_session' : undefined
    await payment.pay(async () => ({ contractId, contractType, amount, setupFutureUsage }))
    // Whatever became of it, the debt may have changed.
    void refetch()
    void refresh(QueryKeyTag.InsuranceApi)
  }

  /** Why it can't be paid now. */
  const hold = isAwaited ? ('awaited' as const) : isBeingPaid && ('beingPaid' as const)
  return { ...payment, pay, hold }
}
