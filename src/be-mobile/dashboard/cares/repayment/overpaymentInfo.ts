import type { FamilyBalance, OverpaymentBalance } from '@/api-sdk/be/records/overpayment'
import { isSameId, type Id } from '@/api-sdk/core'

export const balanceOf = (family: FamilyBalance | undefined, userId: Id): OverpaymentBalance | undefined =>
  family && [family, ...family.dependents].find((balance) => isSameId(balance.userId, userId))

/** A debt that no single event explains is "mixed". */
export const getOverpaymentInfo = ({
  balanceOverpaymentType,
  lastOverpaymentEvent: event,
}: OverpaymentBalance) => ({
  type: event ? balanceOverpaymentType : 'mixed',
  careActDate: event?.careActDate ?? null,
  comment: event?.comment ?? '',
})
