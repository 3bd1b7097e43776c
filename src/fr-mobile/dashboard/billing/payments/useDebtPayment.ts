import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { useCurrentUserId, useInvalidateQueryResource, type Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { useContractBalanceQuery } from '@/api-sdk/fr/individual/contractPayments'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { showToast } from '@/design-system'
import { usePolling } from '@/foundation/usePolling'
import { useIsAwaited } from '@/shared/common-mobile/payments/useCardPayment'
import { useT } from '../../../typed'
import { premiumOf, useContractPayment } from '../card-payment/useContractPayment'
import { getDebt, type ContractToPay, type Debt } from './debt'

const toCardDebt = ({ contractId, contractType }: ContractToPay, { due, refusedAt }: Debt) => ({
  purpose: premiumOf(contractType, contractId),
  owed: due,
  dueSince: refusedAt,
})

/** What the member must pay on a contract. Without their billing history, that is its whole balance. */
export function useDebt(contractId: Id | undefined, contractType: ContractType) {
  const balance = useContractBalanceQuery(contractId, contractType)
  const history = useIndividualBillingHistoryQuery(useCurrentUserId())
  const contract = contractId && { contractId, contractType }
  const debt =
    contract && balance.data && !history.isLoading
      ? getDebt(history.data, contract, balance.data.balanceWithoutControlledDebt)
      : undefined
  // Any sum but the one that was paid here shows that the server has heard of it.
  const isAwaited = useIsAwaited(
    contract && debt ? toCardDebt(contract, debt) : { purpose: premiumOf(contractType, contractId) },
  )
  return { debt, isAwaited, balance, isLoading: balance.isLoading || history.isLoading }
}

/** What is unpaid on a contract, in cents, unless it has just been paid here. */
export function useOverdue(contractId: Id | undefined, contractType: ContractType) {
  const { debt, isAwaited, isLoading } = useDebt(contractId, contractType)
  return { isLoading, amount: isAwaited ? 0 : debt?.due }
}

interface Options {
  /** The card also pays the next premiums. */
  keepsCard?: boolean
  /** Without it, a short message thanks the member. */
  onPaid?(): void
}

/** Pays what is due on a contract by card. */
export function useDebtPayment(contract: ContractToPay, debt: Debt, { keepsCard, onPaid }: Options = {}) {
  const { contractId, contractType } = contract
  const t = useT()
  const cache = useQueryClient()
  const refresh = useInvalidateQueryResource()
  const refetch = () =>
    Promise.all([
      refresh(QueryKeyTag.IndividualApi),
      cache.invalidateQueries({ queryKey: useContractBalanceQuery.getKey(contractId, contractType) }),
    ])
  const thank = () => showToast({ variant: 'positive', message: t('app:paymentOptions.paid') })
  const payment = useContractPayment(toCardDebt(contract, debt), onPaid ?? thank)
  const { isAwaited } = payment
  usePolling({ isFetching: false, refetch }, { interval: 3000, tries: 100, enabled: isAwaited })
  // A claim that waits for the money goes on once the server has heard of it.
  useEffect(
    () => (isAwaited ? () => void refresh(QueryKeyTag.InsuranceApi) : undefined),
    [isAwaited, refresh],
  )

  async function pay() {
    const setupFutureUsage = keepsCard ? 'off_session' : undefined
    await payment.pay(async () => ({
      ...contract,
      amount: debt.due,
      balance: debt.balance,
      setupFutureUsage,
    }))
    // Whatever became of it, the debt may have changed.
    void refetch()
    void refresh(QueryKeyTag.InsuranceApi)
  }

  return { ...payment, pay }
}
