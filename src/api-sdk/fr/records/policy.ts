import { orElse, orFalse, orZero, type FieldShapes } from '../../core/shape'
import type { ContracteeType } from '../enums/contracts'
import type { BlockReimbursementReason } from '../enums/portability'

/** A request to cover a hospital stay. */
export interface PecRequest {
  id: number
  /** Empty where the server doesn't tell it. */
  careDate: string
  careEndDate: string | null
  establishment?: string
  /** The agreement that was sent to the hospital, as a PDF. */
  publicUri?: string | null
  createdAt?: string
  isTreated?: boolean
}

export const pecRequestShape: FieldShapes<PecRequest> = {
  id: 'number',
  careDate: orElse('string', ''),
  'careEndDate?': 'string',
  'establishment?': 'string',
  'publicUri?': 'string',
  'createdAt?': 'string',
}

export interface PolicyOptionContract {
  id?: number
  policyId?: number
  /** 1 for the first option above the base. */
  optionNumber: number
  startDate: string
  /** Its last day, once the member has ended it. */
  endDate?: string | null
  isCancelled?: boolean
  /** The higher option that follows it. */
  upgrade?: { optionNumber: number; startDate: string } | null
}

export const policyOptionContractShape: FieldShapes<PolicyOptionContract> = {
  'id?': 'number',
  'policyId?': 'number',
  optionNumber: 'number',
  startDate: 'string',
  'endDate?': 'string',
  'isCancelled?': 'boolean',
  'upgrade?': { optionNumber: 'number', startDate: 'string' },
}

/** The cover of one household under a contract. */
export interface Policy {
  id: number
  contractId: number
  contractType: ContracteeType
  startDate: string | null
  endDate: string | null
  isActive: boolean
  isEnded: boolean
  isCancelled: boolean
  /** The first day of portability. */
  aniStartOn: string | null
  aniJustificationRequirement: string | null
  maxAniEndOn?: string | null
  blockReimbursementsFrom?: string | null
  blockReimbursementsReason?: BlockReimbursementReason | null
  hasOption: boolean
  hasPartner: boolean
  nChildren: number
  primaryIsOnAlsaceMoselleRegime: boolean
  companyDisplayName: string | null

  // Each of these comes only with a read that `expands` it.
  optionContract?: PolicyOptionContract | null
  pecRequests?: PecRequest[]
  tpCardCoverages?: { label: string; value: string }[]
}

export const policyShape: FieldShapes<Policy> = {
  id: 'number',
  contractId: 'number',
  contractType: 'string',
  'startDate?': 'string',
  'endDate?': 'string',
  // Without it, a second policy could be made for a member who has one.
  isActive: 'boolean',
  isEnded: orFalse,
  isCancelled: orFalse,
  'aniStartOn?': 'string',
  'maxAniEndOn?': 'string',
  'blockReimbursementsFrom?': 'string',
  hasOption: orFalse,
  hasPartner: orFalse,
  nChildren: orZero,
  primaryIsOnAlsaceMoselleRegime: orFalse,
  'companyDisplayName?': 'string',
  'tpCardCoverages?': orElse([{ label: 'string', value: 'string' }], []),
}
