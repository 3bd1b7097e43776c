import { orElse, orFalse, type FieldShapes } from '../../core/shape'
import type { NotificationType, UserStateType } from '../enums/members'
import type { Company, Exemption } from './company'
import type { LegacyContract } from './contract'
import type { InsuranceProfile } from './insuranceProfile'

// In all records: amounts are cents, "…Date" and "…On" are days ("yyyy-mm-dd"), "…At" is a moment in ISO 8601.
// A relation is optional, since the server embeds it only when the request's `expands` ask for it.

export interface Address {
  id: number
  name: string | null
  street: string
  postalCode: string
  city: string
  country: string
}

export const addressShape: FieldShapes<Address> = {
  id: 'number',
  'name?': 'string',
  street: orElse('string', ''),
  postalCode: orElse('string', ''),
  city: orElse('string', ''),
  country: orElse('string', ''),
}

export interface Iban {
  id?: number
  iban: string
}

export interface User {
  id: number
  firstName: string | null
  lastName: string | null
  /** The names as they are shown, where the server has them. */
  normalizedFirstName: string | null
  normalizedLastName: string | null
  normalizedFullName: string | null
  guessGender: 'F' | 'M' | null
  birthDate: string | null
  email: string | null
  proEmail: string | null
  proUserIdForIntercom?: string | null
  phone?: string | null
  beneficiaryInviteEmail?: string | null
  lang: string
  companyId: number | null
  isIndividual: boolean
  createdAt: string
  firstMobileAppLoginOn: string | null
  viewedTermsAt: string | null
  hasGivenConsentForClinicAt: string | null
  hasGivenConsentForPrevention: boolean | null
  hasConsentedSsnForTelemedicinePartnership?: boolean | null
  employeeOnboardingStatus: string | null
  exemptionOnboardingStatus: string | null
  freelancerOnboardingStatus: string | null
  beneficiaryOnboardingStatus: string | null
  isDoneAddingBeneficiaries: boolean
  blockReimbursements?: boolean
  tpCardIdentifier: string | null
  kivoCareUrl: string | null
  referralLink: string | null

  address?: Address | null
  adminedCompanies?: Company[]
  currentExemption?: Exemption | null
  currentSettlementIban?: Iban | null
  insuranceProfile?: InsuranceProfile | null
  legacyHealthContract?: LegacyContract | null
  visibleNotifications?: Notification[]
}

export const userShape: FieldShapes<User> = {
  id: 'number',
  'firstName?': 'string',
  'lastName?': 'string',
  'normalizedFirstName?': 'string',
  'normalizedLastName?': 'string',
  'normalizedFullName?': 'string',
  'guessGender?': 'string',
  'birthDate?': 'string',
  'email?': 'string',
  'proEmail?': 'string',
  'phone?': 'string',
  lang: orElse('string', 'fr'),
  'companyId?': 'number',
  isIndividual: orFalse,
  createdAt: orElse('string', ''),
  isDoneAddingBeneficiaries: orFalse,
  'tpCardIdentifier?': 'string',
  'kivoCareUrl?': 'string',
  'referralLink?': 'string',
}

/** Which parts of the app an account may enter. */
export interface Capabilities {
  employeeOnboarding: boolean
  exemptionOnboarding: boolean
  dashboard?: boolean | null
  activeExemption: boolean
  endedExemption: boolean
  adminDashboard: boolean
  /** Staff. */
  duDoziza: boolean
}

export const capabilitiesShape: FieldShapes<Capabilities> = {
  employeeOnboarding: orFalse,
  exemptionOnboarding: orFalse,
  'dashboard?': 'boolean',
  activeExemption: orFalse,
  endedExemption: orFalse,
  adminDashboard: orFalse,
  duDoziza: orFalse,
}

/** One period of a member's history with Kivo. The optional fields come with some types only. */
export interface UserState {
  id: number
  type: UserStateType
  startDate: string | null
  endDate: string | null
  isStarted: boolean
  isEnded: boolean
  isActive: boolean
  policyId?: number
  companyDisplayName?: string | null
  employmentId?: number
  exemptionId?: number
  enrollmentId?: number
  employeeTerminationDate?: string | null
  primaryUserFirstName?: string | null
  isAni?: boolean
}

type StateFlag = 'isStarted' | 'isEnded' | 'isActive'

/** As it arrives. */
export type ReceivedUserState = Omit<UserState, StateFlag> & { [Flag in StateFlag]?: boolean | null }

const datedStateShape = {
  id: 'number',
  type: 'string',
  'startDate?': 'string',
  'endDate?': 'string',
  'policyId?': 'number',
  'companyDisplayName?': 'string',
  'employmentId?': 'number',
  'exemptionId?': 'number',
  'enrollmentId?': 'number',
  'employeeTerminationDate?': 'string',
  'primaryUserFirstName?': 'string',
} as const

export const receivedUserStateShape: FieldShapes<ReceivedUserState> = {
  ...datedStateShape,
  'isStarted?': 'boolean',
  'isEnded?': 'boolean',
  'isActive?': 'boolean',
}

export const userStateShape: FieldShapes<UserState> = {
  ...datedStateShape,
  isStarted: 'boolean',
  isEnded: 'boolean',
  isActive: 'boolean',
}

/** A flag that is on for the member. */
export interface FeatureFlagItem {
  name: string
  isActive?: boolean
  featureMetadata?: Record<string, unknown>
}

export const featureFlagShape: FieldShapes<FeatureFlagItem> = {
  name: 'string',
  'featureMetadata?': { '*': 'unknown' },
}

export interface Notification {
  id: number
  insuranceProfileId: number | null
  notificationType: NotificationType
  parameters: { isInRenewalPeriod?: boolean; isPendingCreation?: boolean } | null
  title: string | null
  content: string | null
  createdAt?: string | null
}

export const notificationShape: FieldShapes<Notification> = {
  id: 'number',
  'insuranceProfileId?': 'number',
  notificationType: 'string',
  'parameters?': {},
  'title?': 'string',
  'content?': 'string',
}
