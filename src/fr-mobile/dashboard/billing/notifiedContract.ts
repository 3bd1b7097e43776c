import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { asId, type Fields } from '@/shared/common-mobile/notifications/values'

/** The contract that a notification names, or null when it names none. */
export function notifiedContract(fields: Fields) {
  const contractId = asId(fields.contractId)
  const contractType = Object.values(ContractType).find((known) => known === fields.contractType)
  return contractId && contractType ? { contractId, contractType } : null
}
