import type { ContracteeType } from '../enums/contracts'
import type { BlockReimbursementReason } from '../enums/portability'

/** A request to cover a hospital stay. */
export interface PecRequest {
  id: number
  careDate: string
  careEndDate: string | null
  establishment?: string
  /** The agreement that was sent to the hospital, as a PDF. */
  publicUri?: string | null
  createdAt?: string
  isTreated?: boolean
}

export interface PolicyOptionContract {
  id: number
  /** 1 for the first option above the base. */
  optionNumber: number
  startDate: string
}

/** The cover of one household under a contract. */
export interface Policy {
  id: number
  contractId: number
  contractType: ContracteeType
  startDate: string | null
  endDate: string | null
  isActive: boolean
  isStarted: boolean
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

  optionContract?: PolicyOptionContract | null
  pecRequests?: PecRequest[]
  tpCardCoverages?: { label: string; value: string }[]
}
