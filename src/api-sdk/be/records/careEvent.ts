import { ifMissing, orElse, wholeList, type FieldShapes } from '../../core/shape'
import type { Id } from '../../core/url'
import { limitShape, type InsuranceLimit } from './cover'
import type { HospitalizationDeclaration } from './hospitalization'

/** The server's name for a care. The app never looks inside: it only hands it back. */
export type CareEventKey = Record<string, unknown>

interface Care {
  careType: string | null
  startDate: string | null
  /** "validated" or "on_hold". Any other means that the care is in progress. */
  status: string
  insuranceProfileId: number | null
}

const careShape: FieldShapes<Care> = {
  'careType?': 'string',
  'startDate?': 'string',
  status: orElse('string', 'in_progress'),
  'insuranceProfileId?': 'number',
}

/** A care as the journal lists it. */
export interface CareEvent extends Care {
  key: CareEventKey
  amountCoveredByKivoInCents: number | null
}

export const careEventShape: FieldShapes<CareEvent> = {
  ...careShape,
  key: { '*': 'unknown' },
  'amountCoveredByKivoInCents?': 'number',
}

export interface CareActInfo {
  careActConsolidatedInfoId: number
  /** The cover that pays ("ambulatory", "dental"…), or "on_hold", or "reject". */
  coverageDecision: string
  percentReimbursed: number | null
  careActType: string
  actIdCode: string | null
  description: string | null
  quantity: number | null
  amountInvoicedInCents: number
  amountCoveredByMutualityInCents: number
  amountCoveredByKivoInCents: number
  /** What the member paid for the act, before the insurer's share. */
  amountPaidInCents: number
  rejectionReasons: string[]
  customComment: string | null
  limitTypeReached: string | null
}

const careActShape: FieldShapes<CareActInfo> = {
  careActConsolidatedInfoId: 'number',
  coverageDecision: 'string',
  'percentReimbursed?': 'number',
  careActType: 'string',
  'actIdCode?': 'string',
  'description?': 'string',
  'quantity?': 'number',
  amountInvoicedInCents: 'number',
  amountCoveredByMutualityInCents: 'number',
  amountCoveredByKivoInCents: 'number',
  amountPaidInCents: 'number',
  rejectionReasons: orElse(['string'], []),
  'customComment?': 'string',
  'limitTypeReached?': 'string',
}

/** What the care acts were read from. Only a source of the type "document" can be opened. */
export interface CareActSource {
  sourceType: string
  sourceId: Id
  documentType: string | null
  uploadedOrRetrievedAt: string | null
  documentPolicyScopedNumber: Id | null
}

export interface CarePayment {
  paymentId: number
  amountInCents: number
  submittedAt: string | null
  recipientType: 'user' | 'hospital'
  iban: string | null
  hospitalName: string | null
}

export interface CareEventDetailsRecord extends Care {
  healthPractitionerName: string | null
  totalAmountInvoicedInCents: number
  totalAmountCoveredByMutualityInCents: number
  totalAmountCoveredByKivoInCents: number
  careActsInfo: CareActInfo[]
  careActsSources: CareActSource[]
  relatedHospitalizationDeclarations: Pick<HospitalizationDeclaration, 'id' | 'status' | 'type'>[]
  impactedLimits: InsuranceLimit[]
  payments: CarePayment[]
}

export const careEventDetailsShape: FieldShapes<CareEventDetailsRecord> = {
  ...careShape,
  'healthPractitionerName?': 'string',
  totalAmountInvoicedInCents: 'number',
  totalAmountCoveredByMutualityInCents: 'number',
  totalAmountCoveredByKivoInCents: 'number',
  careActsInfo: orElse(wholeList(careActShape), []),
  careActsSources: orElse(
    [
      {
        sourceType: 'string',
        sourceId: 'id',
        'documentType?': 'string',
        'uploadedOrRetrievedAt?': 'string',
        'documentPolicyScopedNumber?': 'id',
      },
    ],
    [],
  ),
  relatedHospitalizationDeclarations: orElse([{ id: 'number', status: 'string', type: 'string' }], []),
  impactedLimits: orElse([limitShape], []),
  payments: ifMissing(
    wholeList({
      paymentId: 'number',
      amountInCents: 'number',
      'submittedAt?': 'string',
      recipientType: 'string',
      'iban?': 'string',
      'hospitalName?': 'string',
    }),
    [],
  ),
}
