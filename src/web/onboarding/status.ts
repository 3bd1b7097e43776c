/*
 * Decides from status strings whether an onboarding is still going on or over, for a member and
 * for a company. The final values differ from one kind of onboarding to another, so each kind has
 * its own check, and the exported functions combine them.
 */
import { isAdmin } from '@/api-sdk/fr/company/isAdmin'
import { CompanyOnboardingStatus } from '@/api-sdk/fr/enums/company'
import type { Company } from '@/api-sdk/fr/records/company'

/** The server has many more values, which all mean that the onboarding goes on. */
type Status = string | null | undefined

/**
 * No status means that nothing is going on. Any value outside the list counts as going on, even
 * 'completed_by_admin'.
 */
export const isCurrentlyOnboarding = (status: Status) =>
  Boolean(status) && !['completed', 'completed_without_ssn', 'completed_without_proof'].includes(status ?? '')

/**
 * Narrower than the list above: 'completed_without_proof' is neither going on nor, by this check,
 * finished.
 */
const hasFinishedOnboarding = (status: Status) => status === 'completed' || status === 'completed_without_ssn'

/**
 * Exemptions have their own final values, and 'completed_without_ssn' isn't among them.
 */
const hasFinishedExemptionOnboarding = (status: Status) =>
  ['completed', 'completed_without_proof', 'completed_by_admin'].includes(status ?? '')

type Onboardings = Partial<
  Record<
    | 'employeeOnboardingStatus'
    | 'freelancerOnboardingStatus'
    | 'exemptionOnboardingStatus'
    | 'beneficiaryOnboardingStatus',
    Status
  >
>

/**
 * One finished onboarding of the four is enough, each judged by the rule for its kind.
 */
export const hasCompletedIndividualOnboarding = (user: Onboardings) =>
  hasFinishedOnboarding(user.employeeOnboardingStatus) ||
  hasFinishedOnboarding(user.freelancerOnboardingStatus) ||
  hasFinishedExemptionOnboarding(user.exemptionOnboardingStatus) ||
  hasFinishedOnboarding(user.beneficiaryOnboardingStatus)

/**
 * A company whose signature callback is still missing already counts as completed.
 */
export const isCompanyOnboardingStatusCompleted = (status: Status) =>
  status === CompanyOnboardingStatus.Completed || status === CompanyOnboardingStatus.MissingSignatureCallback

export const hasCompanyActiveMindContract = (status: Status) =>
  status === CompanyOnboardingStatus.HasActiveMindContract

type Employer = Partial<Pick<Company, 'id' | 'onboardingStatus'>>

const isReady = ({ onboardingStatus }: Employer) =>
  isCompanyOnboardingStatusCompleted(onboardingStatus) || hasCompanyActiveMindContract(onboardingStatus)

/** An administrator without a company of their own is asked about all those that they look after. */
export function hasFinishedOnboardingCompany(facts: {
  user?: object | null
  company?: Employer | null
  adminedCompanies?: readonly Employer[] | null
}) {
  // The order matters: whoever isn't an administrator is turned away before any status is looked
  // at. The list counts only when the own company has no id, and an empty list gives false.
  const { company, adminedCompanies } = facts
  if (!isAdmin(facts)) return false
  if (!company?.id && adminedCompanies) return adminedCompanies.some(isReady)
  return Boolean(company && isReady(company))
}
