// The benefits that a company offers beside its insurance: only web pages choose them and follow their use.
import { formatDate } from '@/foundation/dates'
import { forCurrentUser, query, url, type Id } from '../../core'
import { refreshingWrite } from './refreshingWrite'
import { writeAbout } from './writeAbout'

export const useHealthyBenefitsSubscriptionQuery = query(
  ({ companyId }: { companyId: Id | null | undefined }) => ({
    key: ['useHealthyBenefitsSubscriptionQuery', { companyId }],
    get: url`/companies/${companyId}/healthy_benefits/subscription`,
  }),
)

/** The most that the law lets a company give. */
export const useBenefitLimitsQuery = query((identifier: Id) => ({
  key: ['useBenefitLimits', identifier],
  get: url`/healthy_benefits/limits/${identifier}`,
}))

interface Allowance {
  allocationDate: Date
  benefitType: string
  /** In cents. */
  allowance: number
  /** The part of the staff that gets it. */
  populationId: Id
}

export const useUpdateBenefitAllowanceMutation = writeAbout(({ subscriptionId }: { subscriptionId: Id }) =>
  refreshingWrite(
    'again',
    async ({ allocationDate, benefitType, allowance, populationId }: Allowance, { api }) => {
      await api.post(url`/healthy_benefits/subscriptions/${subscriptionId}/allowance`, {
        allocation_date: formatDate(allocationDate, 'yyyy-mm-dd'),
        benefit_type: benefitType,
        allowance,
        population_id: populationId,
      })
    },
  ),
)

/** One employee's. It is the same under each of their companies. */
export const useGetEmployeeNurseryOverview = query(
  ({ companyId, userId }: { companyId: Id | null | undefined; userId: Id | null | undefined }) => ({
    key: ['EmployeeNurseryOverview', userId],
    get: url`/companies/${companyId}/healthy_benefits/${userId}/nursery_overview`,
  }),
)

/** What the signed-in member saves in taxes each month. */
export const useGetMonthlyTaxSavings = forCurrentUser(
  query((userId: Id) => ({
    key: ['MonthlyTaxSavings', userId],
    get: url<unknown[]>`/users/${userId}/tax_savings`,
    shape: ['unknown'],
    saved: false,
  })),
)
