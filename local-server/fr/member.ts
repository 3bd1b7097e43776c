import type { Enrollment as OwnEnrollment } from '../../src/api-sdk/fr/beneficiary/enrollments'
import type { EnrollmentType } from '../../src/api-sdk/fr/enums/members'
import type { InsuranceProfile } from '../../src/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '../../src/api-sdk/fr/records/policy'
import type { Capabilities, FeatureFlagItem, User, UserState } from '../../src/api-sdk/fr/records/user'
import { day } from '../http'
import { people } from '../people'
import type { Cover, Employer } from './employers'
import { basicFlags, flagsOn } from './flags'

/** One person, with or without an account. Change a record in place, and every later answer shows it. */
export interface Member {
  /** With every relation embedded, whatever a request's `expands` say. */
  user: User
  /** The same object as `user.insuranceProfile`. A household shares one `currentPolicy`. */
  profile: (InsuranceProfile & { userId: number }) | null
  /** Those that covered them before. */
  formerPolicies: Policy[]
  /** Whether they have a login of their own. */
  hasAccount: boolean
  /** What is the person's own on the policy. A day that is absent is the policy's. */
  enrollment: Partial<OwnEnrollment>
  employer: Employer | null
  states: UserState[]
  capabilities: Capabilities
  features: FeatureFlagItem[]
}

const CREATED_AT = '2021-12-06T09:12:00'

/** Somebody without cover or rights. Name and address are those of the account with this id. */
export function newMember(id: number, fields: Partial<User> = {}, employer: Employer | null = null): Member {
  const account = people.find((person) => person.id === id)
  const { firstName = null, lastName = null, email = null } = { ...account, ...fields }
  return {
    user: {
      id,
      firstName,
      lastName,
      normalizedFirstName: firstName,
      normalizedLastName: lastName,
      normalizedFullName: firstName && `${firstName} ${lastName}`,
      guessGender: null,
      birthDate: null,
      email,
      proEmail: null,
      lang: 'fr',
      companyId: employer?.company.id ?? null,
      isIndividual: false,
      createdAt: CREATED_AT,
      firstMobileAppLoginOn: null,
      viewedTermsAt: null,
      hasGivenConsentForClinicAt: null,
      hasGivenConsentForPrevention: null,
      employeeOnboardingStatus: null,
      exemptionOnboardingStatus: null,
      freelancerOnboardingStatus: null,
      beneficiaryOnboardingStatus: null,
      isDoneAddingBeneficiaries: false,
      tpCardIdentifier: null,
      kivoCareUrl: 'care.example.test',
      referralLink: `https://example.test/r/${id}`,
      address: null,
      adminedCompanies: [],
      currentExemption: null,
      currentSettlementIban: null,
      insuranceProfile: null,
      legacyHealthContract: null,
      visibleNotifications: [],
      ...fields,
    },
    profile: null,
    formerPolicies: [],
    hasAccount: Boolean(account),
    enrollment: {},
    employer,
    states: [],
    capabilities: {
      employeeOnboarding: false,
      exemptionOnboarding: false,
      dashboard: false,
      activeExemption: false,
      endedExemption: false,
      adminDashboard: false,
      duDoziza: false,
    },
    features: basicFlags(),
  }
}

/** The days of a period, and the flags that the server works out from them. */
export function period(startDate: string | null, endDate: string | null = null) {
  const isStarted = startDate !== null && startDate <= day()
  const isEnded = endDate !== null && endDate < day()
  return { startDate, endDate, isStarted, isEnded, isActive: isStarted && !isEnded }
}

/** When the member is covered: a relative may join a policy later, and leave it earlier. */
export const coverPeriodOf = ({ profile, enrollment }: Pick<Member, 'profile' | 'enrollment'>) =>
  period(
    enrollment.startDate ?? profile?.currentPolicy?.startDate ?? null,
    enrollment.endDate ?? profile?.currentPolicy?.endDate,
  )

export const newPolicy = (
  id: number,
  { company, contract }: Cover & Partial<Employer>,
  fields: Partial<Policy> = {},
): Policy => ({
  id,
  contractId: contract.id,
  contractType: 'company',
  ...period('2022-01-01'),
  isCancelled: false,
  aniStartOn: null,
  aniJustificationRequirement: null,
  hasOption: false,
  hasPartner: false,
  nChildren: 0,
  primaryIsOnAlsaceMoselleRegime: false,
  companyDisplayName: company?.displayName ?? null,
  optionContract: null,
  pecRequests: [],
  tpCardCoverages: [
    { label: 'PHAR', value: '100/100' },
    { label: 'OPTI', value: 'PEC' },
    { label: 'DENT', value: 'PEC' },
  ],
  ...fields,
})

/** Who the member is for Social Security. Without a policy, nobody pays for their care yet. */
export function identify(member: Member, { id, ...fields }: Partial<InsuranceProfile> & { id: number }) {
  member.profile = {
    id,
    userId: member.user.id,
    ssn: null,
    ntt: null,
    referentSsns: [],
    currentEnrollmentType: null,
    lastEnrollmentType: null,
    surcomplementaireStatusToDisplay: null,
    hasOptedOutPhysicalTpCardOn: null,
    currentPolicy: null,
    latestTpCard: null,
    ...fields,
  }
  member.user.insuranceProfile = member.profile
  return member.profile
}

interface Enrollment extends Partial<InsuranceProfile> {
  id: number
  policy: Policy
  type?: EnrollmentType
}

/** Gives a member the profile `id` on a policy, the state 500 + `id` that goes with it, and the dashboard. */
export function enroll(member: Member, { id, policy, type = 'primary', ...fields }: Enrollment) {
  const { user } = member
  const year = day().slice(0, 4)
  const card = {
    id: id - 70,
    cardId: `C-${id - 70}`,
    startDate: `${year}-01-01`,
    endDate: `${year}-12-31`,
    status: 'shipped' as const,
    lastStatusUpdate: day(-198),
    sentAt: day(-200),
    shippedAt: day(-198),
    isBeingProcessed: false,
  }
  identify(member, {
    id,
    currentEnrollmentType: policy.isEnded ? null : type,
    lastEnrollmentType: type,
    currentPolicy: policy,
    latestTpCard: fields.ssn && policy.isActive ? card : null,
    ...fields,
  })
  user.tpCardIdentifier = String(104_551_917 + policy.id)
  user.viewedTermsAt = CREATED_AT
  user.isDoneAddingBeneficiaries = true
  member.capabilities.dashboard = true
  member.features = flagsOn(policy)
  member.states.push({
    id: 500 + id,
    ...period(policy.startDate, policy.endDate),
    policyId: policy.id,
    companyDisplayName: policy.companyDisplayName,
    isAni: false,
    ...(type === 'primary'
      ? { type: 'employee', employmentId: 800 + user.id, employeeTerminationDate: policy.endDate }
      : { type: 'beneficiary', enrollmentId: 100 + id }),
  })
  return member
}
