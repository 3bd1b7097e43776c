import { ContractType } from '@/api-sdk/fr/enums/contracts'
import type { ForYouItem } from '@/api-sdk/fr/forYou'
import { useWasPaid } from '@/shared/common-mobile/payments/useCardPayment'
import { premiumOf } from '../../billing/card-payment/useContractPayment'
import { notifiedRecovery } from '../../billing/recovery/notifiedRecovery'
import { getBillingRecoveryContent } from '../../billing/recovery/recoveryContent'
import { ctasOf } from './actions'

type Lookup = Parameters<typeof getBillingRecoveryContent>[0]

export const isBillingRecoveryItem = ({ cardStyle }: ForYouItem) => cardStyle === 'billing_recovery'

/** The item's buttons. Each leads to the payment of the contract that the item names, unless it names a page itself. */
export function recoveryCtasOf(item: ForYouItem) {
  const params = notifiedRecovery(item.meta ?? {})
  if (!params) return ctasOf(item)
  return ctasOf(item).map((one) => ({ ...one, action: one.action ?? 'BillingRecovery', params }))
}

/** The unpaid contract that an item is about, with its texts. Null when it names none, or there is nothing to tell. */
export function recoveryOf(item: ForYouItem, t: Lookup) {
  const contract = notifiedRecovery(item.meta ?? {})
  const content =
    contract && getBillingRecoveryContent(t, contract.contractType, contract.unpaidInvoiceStatus)
  return content ? { ...content, contract, cta: recoveryCtasOf(item) } : null
}

/** An item that says nothing of its contract stands for itself. */
export function hasBillingRecoveryContent({ meta }: ForYouItem) {
  if (!meta || !Object.keys(meta).length) return true
  const contract = notifiedRecovery(meta)
  if (!contract) return false
  const { contractType, unpaidInvoiceStatus } = contract
  // We have no words for an unpaid leave: the item keeps its own.
  const kind = contractType === ContractType.PolicyUnpaidLeave ? null : contractType
  return getBillingRecoveryContent(() => '', kind, unpaidInvoiceStatus) !== null
}

/** False for a debt that the member has paid here: the server may go on telling of it for a while. */
export function useIsStillDue() {
  const wasPaid = useWasPaid()
  return (item: ForYouItem) => {
    const contract = isBillingRecoveryItem(item) && notifiedRecovery(item.meta ?? {})
    return !contract || !wasPaid(premiumOf(contract.contractType, contract.contractId))
  }
}
