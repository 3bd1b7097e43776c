import { forCurrentUser, orElse, query, url, type Id } from '../core/endpoints'
import type { InsuranceAddOn } from './enrollments'
import { QueryKeyTag } from './keys'

/** One person's price for a month in cents, and the company's share of it in percent. */
export interface DependentPricing {
  price: number | null
  participation: number | null
  /** The share for a partner. */
  dependentParticipation: number | null
  childrenParticipation: number | null
}

export interface ContractInfo extends DependentPricing {
  coverageStartDate: string | null
  options: { type: InsuranceAddOn }[]
  /** Empty for a member without an employer. */
  companyName: string | null
  companyPayCutoffDay: number | null
}

export const useContractInfoQuery = forCurrentUser(
  query((userId: Id) => ({
    key: [QueryKeyTag.EmployeeApi, 'contractInfo', { userId }],
    get: url<ContractInfo>`/users/${userId}/contract_info`,
    shape: {
      'coverageStartDate?': 'string',
      options: orElse([{ type: 'string' }], []),
      'companyName?': 'string',
      'companyPayCutoffDay?': 'number',
      'price?': 'number',
      'participation?': 'number',
      'dependentParticipation?': 'number',
      'childrenParticipation?': 'number',
    },
  })),
)
