import { ifMissing, orElse, orFalse, orZero, wholeList, type FieldShapes } from '../../core/shape'
import type {
  CareEventStatus,
  MissingInfo,
  OutOfPocketDetailedReason,
  OutOfPocketReason,
} from '../enums/careEvents'
import type { OverpaymentReason } from '../enums/overpayments'

export interface CareAct {
  id?: number
  codeActe: string | null
  /** The member said that they didn't pay for it. */
  hasIndicationOfNonPayment: boolean
  missingInfoArray: MissingInfo[]
}

const careActShape: FieldShapes<CareAct> = {
  'id?': 'number',
  'codeActe?': 'string',
  hasIndicationOfNonPayment: orFalse,
  missingInfoArray: orElse(['string'], []),
}

/** One reason why something is left for the member. */
export interface CareEventOutOfPocket {
  label: string
  reason: OutOfPocketReason
  detailedReason: OutOfPocketDetailedReason | null
  guaranteesShortCodes: string[]
  totalSpent: number
  secuBase: number
  secuRate: number
  secuPart: number
  kivoPart: number
  /** What was withheld for a care outside the coordinated pathway. */
  secuHpdsPenalty?: number
  kivoHpdsPenalty?: number
  outOfPocketPart: number
}

const outOfPocketShape: FieldShapes<CareEventOutOfPocket> = {
  label: orElse('string', 'Autre'),
  reason: 'string',
  'detailedReason?': 'string',
  guaranteesShortCodes: orElse(['string'], []),
  totalSpent: 'number',
  secuBase: 'number',
  secuRate: 'number',
  secuPart: 'number',
  kivoPart: 'number',
  'secuHpdsPenalty?': 'number',
  'kivoHpdsPenalty?': 'number',
  outOfPocketPart: 'number',
}

export interface ReimbursementDetail {
  amount: number
  isOverReimbursed: boolean
  isReimbursedByTp: boolean
  /** It pays back what Kivo had paid by mistake for another care event. */
  isInduRecovery: boolean
  induRecoveryCareEventId?: number | null
  payment?: {
    amount?: number | null
    estimatedReceiptDate: string | null
    receivedAt?: string | null
    /** The last digits of the account. */
    ibanEnd?: string
  } | null
}

const reimbursementDetailShape: FieldShapes<ReimbursementDetail> = {
  amount: 'number',
  isOverReimbursed: orFalse,
  isReimbursedByTp: orFalse,
  isInduRecovery: orFalse,
  'induRecoveryCareEventId?': 'number',
  'payment?': {
    'amount?': 'number',
    'estimatedReceiptDate?': 'string',
    'receivedAt?': 'string',
    'ibanEnd?': 'string',
  },
}

/** A claim as the member sees it. "ThroughTp" amounts went straight to the practitioner. */
export interface CareEventPublic {
  id: number
  label: string
  emoji: string
  insuranceProfileId: number
  healthProfessionalId: number | null
  careEventDisplayId?: string | null
  careEventDisplayPriority: number
  careDate: string
  processingDate: string | null
  estimatedPaymentDate: string | null
  estimatedSecuPaymentDate?: string | null
  status?: string | null
  publicStatus: CareEventStatus
  isArchived: boolean
  isFullyReimbursedByTp: boolean
  isFullyInParcoursDeSoins?: boolean | null
  totalSpentAmount: number
  /** Without it, `getCareEventPaymentDetail` adds up the shares. */
  totalCoveredAmount: number | null
  totalAmountPaidByKivo: number
  totalReimbursedBySecu: number
  totalReimbursedBySecuThroughTp: number
  totalReimbursedByKivo: number
  totalReimbursedByKivoThroughTp: number | null
  totalReimbursedByOtherInsurer: number | null
  totalReimbursedToUser: number | null
  outOfPocket: CareEventOutOfPocket[] | null
  overpaymentReason?: OverpaymentReason | null
  reimbursementIds: number[]
  reimbursementDetails?: ReimbursementDetail[] | null
  relatedInsuranceDocumentIds: number[]
  careActs: CareAct[]
  /** The acts of which the member is asked whether they paid. */
  carePaymentInfo?: { careActIds: number[] } | null
}

export const careEventShape: FieldShapes<CareEventPublic> = {
  id: 'number',
  label: orElse('string', 'Autre'),
  emoji: orElse('string', '🍀'),
  insuranceProfileId: 'number',
  'healthProfessionalId?': 'number',
  'careEventDisplayId?': 'string',
  careEventDisplayPriority: orElse('number', 3),
  careDate: 'string',
  'processingDate?': 'string',
  'estimatedPaymentDate?': 'string',
  'estimatedSecuPaymentDate?': 'string',
  publicStatus: 'string',
  isArchived: orFalse,
  isFullyReimbursedByTp: orFalse,
  totalSpentAmount: orZero,
  'totalCoveredAmount?': 'number',
  totalAmountPaidByKivo: orZero,
  totalReimbursedBySecu: orZero,
  totalReimbursedBySecuThroughTp: orZero,
  totalReimbursedByKivo: orZero,
  'totalReimbursedByOtherInsurer?': 'number',
  // A claim is shown without its explanations rather than not at all.
  'outOfPocket?': orElse(wholeList(outOfPocketShape), null),
  'overpaymentReason?': 'string',
  reimbursementIds: orElse(['number'], []),
  'reimbursementDetails?': wholeList(reimbursementDetailShape),
  relatedInsuranceDocumentIds: orElse(['number'], []),
  careActs: ifMissing(wholeList(careActShape), []),
  'carePaymentInfo?': { careActIds: ifMissing(wholeList('number'), []) },
}

/** A transfer to the member's account. */
export interface Reimbursement {
  id: number
  amount: number
  succeededAt: string | null
  induRecoveryCareEventId: number | null
  careEvents: Pick<CareEventPublic, 'id' | 'label'>[]
}

export const reimbursementShape: FieldShapes<Reimbursement> = {
  id: 'number',
  amount: 'number',
  'succeededAt?': 'string',
  'induRecoveryCareEventId?': 'number',
  careEvents: [{ id: 'number', label: careEventShape.label }],
}
