import { useCurrentUserId } from '@/api-sdk/core'
import { useIndividualBillingHistoryQuery } from '@/api-sdk/fr/individual/billingHistory'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT } from '../../../typed'
import type { ContractToPay } from '../payments/debt'
import { findContractsToPay } from '../payments/refusals'
import { UnpaidNotice } from '../payments/UnpaidNotice'
import { useOverdue } from '../payments/useDebtPayment'

/** Many change their account or card because a payment was refused, and would take its premium for settled by that. */
export function RefusedPremium() {
  const history = useIndividualBillingHistoryQuery(useCurrentUserId()).data
  const contracts = history ? findContractsToPay(history) : []
  return contracts.map((contract) => (
    <StillToPay key={`${contract.contractType}-${contract.contractId}`} {...contract} />
  ))
}

function StillToPay(contract: ContractToPay) {
  const t = useT()
  const { amount } = useOverdue(contract.contractId, contract.contractType)
  return amount ? (
    <UnpaidNotice
      contract={contract}
      text={t('app:refusedPremium.unpaid', { amount: formatCentsAmountWithCurrency(amount) })}
    />
  ) : null
}
