import { readToday } from '@/foundation/dates'
import { forCurrentUser, query, url, wholeList, type Id } from '../core/endpoints'

/** Amounts are cents. */
export interface UserBenefitsBalance {
  benefitType: string
  /** The most that may be spent until the reset. */
  spendingLimit: number
  /** The part of the limit that the company pays. */
  totalAllowance: number
  consumedAllowance: number
  consumedSalarySacrifice: number
  resetDate?: string | null
}

export interface NurseryInstallmentPlan {
  id?: number
  name?: string | null
  status: string
  monthlyAmount: number
  startDate?: string | null
  endDate?: string | null
}

export interface NurseryOverview {
  installmentPlans: NurseryInstallmentPlan[]
  monthlyAllowance?: number | null
}

/** Today's. All readers share one answer a day. */
export const useGetUserBenefitsBalances = forCurrentUser(
  query((userId: Id) => {
    const today = readToday()
    return {
      key: ['UserBalances', userId, today],
      get: url<UserBenefitsBalance[]>`/users/${userId}/benefits_balances?at_date=${today}`,
      shape: [
        {
          benefitType: 'string',
          spendingLimit: 'number',
          totalAllowance: 'number',
          consumedAllowance: 'number',
          consumedSalarySacrifice: 'number',
          'resetDate?': 'string',
        },
      ],
    }
  }),
)

export const useNurseryOverview = forCurrentUser(
  query((userId: Id) => ({
    key: ['NurseryOverview', userId],
    get: url<NurseryOverview>`/users/${userId}/nursery_overview`,
    shape: {
      installmentPlans: wholeList({
        'id?': 'number',
        'name?': 'string',
        status: 'string',
        monthlyAmount: 'number',
        'startDate?': 'string',
        'endDate?': 'string',
      }),
      'monthlyAllowance?': 'number',
    },
  })),
)
