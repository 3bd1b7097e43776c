import { hostOf } from '@/api-sdk/core/http/hosts'
import { isAdmin } from '@/api-sdk/fr/company/isAdmin'
import { EnrollmentType } from '@/api-sdk/fr/enums/members'
import type { Company } from '@/api-sdk/fr/records/company'
import type { Contract, Plan } from '@/api-sdk/fr/records/contract'
import type { Policy } from '@/api-sdk/fr/records/policy'
import type { User } from '@/api-sdk/fr/records/user'
import { Logger } from '@/foundation/logger'
import { healthTableURL } from '../policy/planRules'

export interface MemberRecords {
  user: User
  company?: Company | null
  policy?: Policy | null
  plan?: Plan | null
  individualContract?: Contract | null
}

interface Inputs extends MemberRecords {
  userHashForIntercom?: { persoHash?: string; proHash?: string }
  platform?: string
  apiHost: string
  frontEndHost: string
  origin?: string
  /** Copied into the record under its own name. */
  [further: string]: unknown
}

function enrollmentStatus(user: User) {
  if (user.exemptionOnboardingStatus) return `Exemption ${user.exemptionOnboardingStatus}`
  const status = user.employeeOnboardingStatus || user.freelancerOnboardingStatus
  return status ? `Enrollment ${status}` : null
}

/** A null is sent, and clears what the services knew. What is undefined isn't sent. */
export function getUserTrackingData(inputs: Inputs): Record<string, unknown> {
  const { user, company, policy, plan, individualContract, ...rest } = inputs
  const { userHashForIntercom, platform, apiHost, frontEndHost, origin, ...further } = rest
  const { insuranceProfile: profile, adminedCompanies, firstName, lastName } = user
  const enrollments = [profile?.currentEnrollmentType, profile?.lastEnrollmentType]
  const staffPage = (kind: string, id?: number) =>
    id ? `${frontEndHost}/tumbit/${kind}/${id}${origin ? `?origin=${origin}` : ''}` : null

  return {
    perso_user_hash_for_intercom: userHashForIntercom?.persoHash,
    pro_user_hash_for_intercom: userHashForIntercom?.proHash,
    company_name: company?.displayName || null,
    is_partner: enrollments.includes(EnrollmentType.Partner) || null,
    created_at: user.createdAt || null,
    email: user.email ?? null,
    pro_email: user.proEmail,
    is_company_admin: isAdmin({ user, company, adminedCompanies }),
    is_freelancer: user.isIndividual || null,
    name: user.normalizedFullName || (firstName ? `${firstName} ${lastName ?? ''}`.trim() : null),
    first_name: user.normalizedFirstName || firstName,
    last_name: user.normalizedLastName || lastName,
    policy_id: policy?.id ?? null,
    policy_is_active: policy?.isActive || null,
    user_id: user.id,
    kivo_user_id: user.id,
    pro_user_id_for_intercom: user.proUserIdForIntercom,
    platform: platform ?? null,
    plan: plan?.product,
    has_unpaid_invoices: individualContract?.hasUnpaidInvoices,
    referralLink: user.referralLink ?? null,
    admin_link_to_user: user.id ? `${hostOf(apiHost)}/admin/user/details/?id=${user.id}` : null,
    tumbit: staffPage('user', user.id),
    company_tumbit: staffPage('company', company?.id),
    health_table: plan && policy ? `${frontEndHost}/${healthTableURL(plan, policy.hasOption ? 1 : 0)}` : null,
    company_id: company?.id,
    enrollment_status: enrollmentStatus(user),
    hubspot_url: company?.hubspotUrl,
    n_employees: company?.nEmployees,
    ...further,
  }
}

/** Analytics never gets a phone number or a social-security number. */
export const withoutPrivateProperties = (record: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(record).filter(([name]) => {
      if (!['phone', 'ssn'].includes(name.toLowerCase())) return true
      Logger.error(
        `🚨 Potential security violation! Found key "${name}" which may expose private information!`,
      )
      return false
    }),
  )
