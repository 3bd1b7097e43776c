import type { BeneficiaryType, ContractType } from '../enums/contracts'
import type { EnrollmentType } from '../enums/members'

const URL_PREFIXES: Record<ContractType, string> = {
  health: 'contracts',
  policy_option: 'policy_option_contracts',
  policy_direct_billing: 'policy_direct_billing_contracts',
  policy_unpaid_leave: 'policy_unpaid_leave_contracts',
  prevoyance: 'prevoyance_contracts',
}

export function getContractUrlPrefix(contractType: ContractType) {
  if (!(contractType in URL_PREFIXES)) throw new Error(`Invalid contract type ${contractType}`)
  return URL_PREFIXES[contractType]
}

export const toBeneficiaryType = (type: EnrollmentType): BeneficiaryType =>
  type === 'child' ? 'children' : type
