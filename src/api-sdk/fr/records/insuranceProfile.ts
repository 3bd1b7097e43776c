import { orElse, orFalse, type FieldShapes } from '../../core/shape'
import type { EnrollmentType, SurcomplementairePeriodType, TeletransmissionStatus } from '../enums/members'
import type { TpCardStatus } from '../enums/tpCard'
import { policyShape, type Policy } from './policy'
import type { Iban, User } from './user'

export interface TpCard {
  id: number
  cardId?: string | null
  startDate?: string | null
  endDate?: string | null
  status: TpCardStatus | ''
  lastStatusUpdate?: string | null
  sentAt: string | null
  shippedAt: string | null
  isBeingProcessed: boolean
}

export const tpCardShape: FieldShapes<TpCard> = {
  id: 'number',
  status: orElse('string', ''),
  'lastStatusUpdate?': 'string',
  'sentAt?': 'string',
  'shippedAt?': 'string',
  isBeingProcessed: orFalse,
}

/** A person's file with the public scheme. */
export interface InsuranceProfile {
  id: number
  userId?: number
  ssn: string | null
  /** The temporary number of somebody who has no social-security number yet. */
  ntt: string | null
  /** The numbers of the adults whom a child is attached to. */
  referentSsns?: string[]
  tpRightsReferentSsn?: string | null
  currentAttestationId?: number | null
  currentEnrollmentType: EnrollmentType | null
  lastEnrollmentType: EnrollmentType | null
  surcomplementaireStatusToDisplay: SurcomplementairePeriodType | null
  hasOptedOutPhysicalTpCardOn: string | null

  currentPolicy?: Policy | null
  latestTpCard?: TpCard | null
  user?: User
}

export const insuranceProfileShape: FieldShapes<InsuranceProfile> = {
  id: 'number',
  'userId?': 'number',
  'ssn?': 'string',
  'ntt?': 'string',
  'referentSsns?': ['string'],
  'currentEnrollmentType?': 'string',
  'lastEnrollmentType?': 'string',
  'surcomplementaireStatusToDisplay?': 'string',
  'currentPolicy?': policyShape,
  'latestTpCard?': tpCardShape,
}

/** One enrollment on a policy, with the fields of its person and their profile. */
export interface Beneficiary
  extends
    Pick<User, 'firstName' | 'lastName' | 'guessGender' | 'birthDate' | 'phone' | 'beneficiaryInviteEmail'>,
    Pick<InsuranceProfile, 'ssn' | 'ntt' | 'tpRightsReferentSsn' | 'currentAttestationId' | 'latestTpCard'> {
  id: number
  userId: number
  type: EnrollmentType
  insuranceProfileId: number
  referentSsns: string[]
  startDate: string
  endDate?: string | null
  createdAt: string
  isActive: boolean
  isStarted?: boolean
  isEnded: boolean
  isCancelled: boolean
  currentSettlementIban: Iban | null
  email?: string | null
  /** Whether they have a login of their own. */
  hasAccount?: boolean
  isOnAlsaceMoselleRegime?: boolean
  surcomplementaireStatusToDisplay?: SurcomplementairePeriodType | null
  internalisedTeletransmissionStatusesBySsn?: Record<
    string,
    { status: TeletransmissionStatus; caisseRegime?: string | null }
  > | null
  hasOptedOutPhysicalTpCardOn?: string | null
  canRequestPhysicalTpCard?: boolean

  insuranceProfile?: InsuranceProfile
}

export const beneficiaryShape: FieldShapes<Beneficiary> = {
  id: 'number',
  userId: 'number',
  type: 'string',
  insuranceProfileId: 'number',
  'firstName?': 'string',
  'lastName?': 'string',
  'birthDate?': 'string',
  'email?': 'string',
  'phone?': 'string',
  'ssn?': 'string',
  'ntt?': 'string',
  referentSsns: orElse(['string'], []),
  startDate: orElse('string', ''),
  'endDate?': 'string',
  createdAt: orElse('string', ''),
  isActive: orFalse,
  isEnded: orFalse,
  isCancelled: orFalse,
  'currentSettlementIban?': orElse({ iban: 'string' }, null),
  'latestTpCard?': tpCardShape,
}
