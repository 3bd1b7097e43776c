// For the insurer's older web pages, which keep all that they know of a member in one store. The app doesn't call it.
import type { Company } from '@/api-sdk/fr/records/company'
import type { Contract, Plan } from '@/api-sdk/fr/records/contract'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { User } from '@/api-sdk/fr/records/user'
import { getUserTrackingData } from '@/fr-mobile/tracking/getUserTrackingData'

interface Snapshot extends Pick<User, 'adminedCompanies'> {
  user: User
  /** The company that covers the member. It is empty when `company` alone is known. */
  userCompany?: Partial<Company> | null
  company?: Company | null
  policy?: Policy | null
  insuranceProfile?: InsuranceProfile
  healthPlan?: Plan | null
  userHealthPlan?: Plan | null
  individualContract?: Contract | null
  userHashForIntercom?: { persoHash?: string; proHash?: string }
}

interface Inputs {
  state: Snapshot
  platform?: string
  apiHost: string
  frontEndHost: string
  origin?: string
  /** Copied into the record under its own name. */
  [further: string]: unknown
}

export function deprecatedGetUserTrackingData({ state, ...others }: Inputs) {
  const { adminedCompanies, insuranceProfile, userCompany, policy, individualContract } = state
  const hasOwnCompany = Object.keys(userCompany ?? {}).length > 0
  const { referralLink: _, ...record } = getUserTrackingData({
    user: { ...state.user, adminedCompanies, insuranceProfile },
    company: hasOwnCompany ? (userCompany as Company) : state.company,
    policy,
    plan: state.healthPlan ?? state.userHealthPlan,
    individualContract,
    userHashForIntercom: state.userHashForIntercom,
    ...others,
  })
  return record
}
