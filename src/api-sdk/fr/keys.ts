import type { Id } from '../core/url'

/** The first element of a key. A write refreshes a whole group with `[tag]`. */
export const QueryKeyTag = {
  CompanyApi: 'companyApi',
  CompetitorProductApi: 'CompetitorProductApi',
  HealthProfessionalApi: 'HealthProfessionalApi',
  IndividualApi: 'individualApi',
  InsuranceApi: 'insuranceApi',
  ProfileApi: 'profileApi',
} as const
export type QueryKeyTag = (typeof QueryKeyTag)[keyof typeof QueryKeyTag]

/** With a capital C: the tag "companyApi" doesn't refresh it. */
export const getAdminedCompanyCacheKey = (companyId: Id) => ['CompanyApi', { companyId }, 'adminedCompany']

// What is loaded right after sign-in, before the tabs show.

export const buildUserCompanyQueryKey = (userId: Id) => [QueryKeyTag.CompanyApi, { userId }, 'userCompany']

export const buildPolicyQueryKey = (policyId: Id) => ['policy', { policyId }]

export const buildPolicyContractQueryKey = (policyId: Id) => [
  'usePolicyContractQuery',
  'policyContract',
  { policyId },
]

/** The state's id as a number and as a text name the same entry. */
export const buildUserStateContractQueryKey = (userId: Id, userStateId: Id) => [
  'userStateContract',
  { userId, userStateId: String(userStateId) },
]

export const buildHealthPlanQueryKey = (planId: Id, expands?: readonly string[]) => [
  'productApi',
  'plan',
  { planId, expands },
]
