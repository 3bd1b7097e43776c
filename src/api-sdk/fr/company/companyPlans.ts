// The plans that a company can choose: for its administrators' web pages.
import { query, url, type Id } from '../../core'

export const useCompanyDefaultPrevoyancePlanQuery = query((companyId: Id) => ({
  key: ['useCompanyDefaultPrevoyancePlanQuery', { companyId }, 'defaultPrevoyancePlan'],
  get: url<{ defaultPrevoyancePlan?: unknown }>`/companies/${companyId}`,
  expands: ['default_prevoyance_plan'],
  shape: {},
  pick: ({ defaultPrevoyancePlan }) => defaultPrevoyancePlan,
  saved: false,
}))

export const useOpenPlansQuery = query((companyId: Id) => ({
  key: ['useOpenPlansQuery', { companyId }, 'openPlans'],
  get: url<{ openPlans?: unknown }>`/companies/${companyId}`,
  expands: ['open_plans'],
  shape: {},
  pick: ({ openPlans }) => openPlans,
  saved: false,
}))
