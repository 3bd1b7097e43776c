import { ifMissing, orElse, type FieldShapes } from '../../core/shape'
import type { CompanyOnboardingStatus } from '../enums/company'
import type { ExemptionType } from '../enums/policies'
import type { Contract } from './contract'

export interface Company {
  id: number
  name: string
  displayName: string
  siren?: string | null
  nic?: string | null
  ape?: string | null
  nEmployees?: number | null
  hubspotUrl?: string | null
  onboardingStatus?: CompanyOnboardingStatus | null

  currentContract?: Contract | null
}

export const companyShape: FieldShapes<Company> = {
  id: 'number',
  name: orElse('string', ''),
  displayName: orElse('string', ''),
}

export interface ExemptionDocument {
  id: number
  createdAt: string
  uri: string
  status: string
  endDate: string | null
  comment: string | null
  rejectionReason: string | null
  rejectionReasonOtherText: string | null
}

/** An employee's right to stay out of the company's cover. */
export interface Exemption {
  id: number
  userId: number
  /** Why the employee needn't join. */
  type: ExemptionType | null
  startDate: string
  endDate: string | null
  isActive: boolean
  isStarted: boolean
  isEnded: boolean
  isCancelled: boolean
  requiresJustification: boolean
  isMissingJustification: boolean
  hasJustificationExpired: boolean
  willNeedRenewal: boolean
  exemptionSignedDocumentId: number | null

  company?: Company
  currentJustification?: ExemptionDocument | null
}

/** What an employee has to know of an exemption to sign and to prove it. */
export type ExemptionToConfirm = Pick<Exemption, 'id' | 'type' | 'requiresJustification'> &
  Partial<Pick<Exemption, 'startDate' | 'isMissingJustification' | 'hasJustificationExpired'>>

export const exemptionShape: FieldShapes<ExemptionToConfirm> = {
  id: 'number',
  'type?': 'string',
  'startDate?': 'string',
  requiresJustification: ifMissing('boolean', false),
  'isMissingJustification?': 'boolean',
  'hasJustificationExpired?': 'boolean',
}
