import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import type { Id } from '@/api-sdk/core'
import type { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useContractBalanceQuery } from '@/api-sdk/fr/individual/contractPayments'
import { QueryKeyTag } from '@/api-sdk/fr/keys'
import { showToast } from '@/design-system'
import { onSignOut } from '@/foundation/signOut'
import { usePolling } from '@/foundation/usePolling'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useT } from '../../../typed'
import { useOpenStripeHealthPaymentModal } from '../card-payment/useOpenStripeHealthPaymentModal'

/** Premiums are monthly: after a week, the same sum is a new debt. */
const LONGEST_WAIT = 7 * 24 * 3600 * 1000

/** What was last paid on each contract. While the server still names that sum, it would be paid twice. */
const lastPayments = new Map<string, { amount: number; time: number }>()
onSignOut(() => lastPayments.clear())

function paidLately(contract: string) {
  const last = lastPayments.get(contract)
  return last && Date.now() < last.time + LONGEST_WAIT ? last.amount : undefined
}

/** Pays what is due on a contract by card. */
export function useDebtPayment(contractId: Id, contractType: ContractType, amount: number) {
  const t = useT()
  const cache = useQueryClient()
  const { openPaymentSheet, isError } = useOpenStripeHealthPaymentModal()
  const { guard, isSending } = useSendGuard()
  const contract = `${contractType}/${contractId}`
  const [paid, setPaid] = useState(() => paidLately(contract))
  const isAwaited = paid === amount

  const refetch = () =>
    Promise.all([
      cache.invalidateQueries({ queryKey: [QueryKeyTag.IndividualApi] }),
      cache.invalidateQueries({ queryKey: useContractBalanceQuery.getKey(contractId, contractType) }),
    ])
  usePolling({ isFetching: false, refetch }, { interval: 3000, tries: 100, enabled: isAwaited })

  function onPaid() {
    lastPayments.set(contract, { amount, time: Date.now() })
    setPaid(amount)
    showToast({ variant: 'positive', message: t('app:paymentOptions.paid') })
    void refetch()
  }

  const pay = () =>
    guard(async () => {
      // Another screen may have paid it since this one opened.
      const paidBefore = paidLately(contract)
      setPaid(paidBefore)
      if (paidBefore !== amount) await openPaymentSheet(contractId, contractType, amount, onPaid)
    })

  return { pay, isBusy: isSending, isAwaited, isError }
}
