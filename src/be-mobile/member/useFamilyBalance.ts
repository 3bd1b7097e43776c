import { useEffect, useMemo } from 'react'
import type { OverpaymentBalance } from '@/api-sdk/be/records/overpayment'
import { useBalanceQuery } from '@/api-sdk/be/overpayments'
import type { Id } from '@/api-sdk/core'
import { settlePaid, useJustPaid } from '@/shared/common-mobile/payments/useCardPayment'

export const REPAYMENT = 'repayment-'
/** What a payment of somebody's debt is for. */
export const repaymentOf = (userId: Id) => `${REPAYMENT}${userId}`

/** What the family owes. A debt that was just paid is gone, though the insurer may not have heard of it yet. */
export function useFamilyBalance(options: { refetchOnMount?: 'always' } = {}) {
  const query = useBalanceQuery(options)
  const paid = useJustPaid()
  const { data } = query
  useEffect(() => {
    for (const one of data ? [data, ...data.dependents] : [])
      settlePaid(repaymentOf(one.userId), -one.balanceInCents)
  }, [data, paid])
  const balance = useMemo(() => {
    const afterPayment = <Balance extends OverpaymentBalance>(one: Balance) =>
      paid[repaymentOf(one.userId)] === -one.balanceInCents ? { ...one, balanceInCents: 0 } : one
    return data && { ...afterPayment(data), dependents: data.dependents.map(afterPayment) }
  }, [data, paid])
  return { query, balance }
}
