import { ifMissing, orElse, orFalse, type FieldShapes } from '../../core/shape'
import {
  InsuranceDocumentDetailedStatus,
  InsuranceDocumentTypes,
  type DocumentGroupContext,
  type InsuranceDocumentCategory,
} from '../enums/documents'
import { careEventShape, type CareEventPublic } from './careEvent'

export interface QuoteResultGroup {
  quotesCoverageComputationResultGroupId: number
  estimatedAt: string | null
  createdAt: string
  emailSentAt?: string | null
  /** The estimate, as a PDF. */
  publicUri?: string
  quotes: { emailSentAt: string | null }[]
}

const quoteResultGroupShape: FieldShapes<QuoteResultGroup> = {
  quotesCoverageComputationResultGroupId: 'number',
  'estimatedAt?': 'string',
  createdAt: orElse('string', ''),
  'emailSentAt?': 'string',
  'publicUri?': 'string',
  quotes: ifMissing([{ 'emailSentAt?': 'string' }], []),
}

/** A paper that the member has sent. */
export interface InsuranceDocumentPublic {
  id: number
  /** Its number within the policy: the one that members see. */
  policyScopedId: number | null
  type: InsuranceDocumentTypes
  displayableType: InsuranceDocumentCategory | null
  status: InsuranceDocumentDetailedStatus
  isTerminal: boolean
  createdAt: string
  firstName: string | null
  beneficiariesInsuranceProfileIds: number[]
  contentType: string | null
  publicUri: string
  thumbnailKeys: { large1600: string | null; medium720: string | null; small240: string | null }
  careEvents: CareEventPublic[]
  documentGroupId: number | null
  canDelete: boolean
  rejectionReason: string | null
  /** Codes, separated by ",". */
  rejectionSubreasons?: string | null
  quoteInfoItems: unknown[]
  quotesCoverageComputationResultGroups: QuoteResultGroup[]
}

export const documentShape: FieldShapes<InsuranceDocumentPublic> = {
  id: 'number',
  'policyScopedId?': 'number',
  type: 'string',
  'displayableType?': 'string',
  status: 'string',
  isTerminal: orFalse,
  createdAt: 'string',
  'firstName?': 'string',
  beneficiariesInsuranceProfileIds: orElse(['number'], []),
  'contentType?': 'string',
  // Without one, only the preview fails.
  publicUri: orElse('string', ''),
  thumbnailKeys: orElse(
    { 'large1600?': 'string', 'medium720?': 'string', 'small240?': 'string' },
    { large1600: null, medium720: null, small240: null },
  ),
  careEvents: orElse([careEventShape], []),
  'documentGroupId?': 'number',
  canDelete: orFalse,
  'rejectionReason?': 'string',
  'rejectionSubreasons?': 'string',
  quoteInfoItems: orElse(['unknown'], []),
  quotesCoverageComputationResultGroups: orElse([quoteResultGroupShape], []),
}

/** The papers of one care. It has no care events until they have been read. */
export interface InsuranceDocumentGroup {
  id: number
  title: string
  emoji: string
  context: DocumentGroupContext | null
  createdAt: string
  documents: InsuranceDocumentPublic[]
  careEvents: unknown[]
}

export const documentGroupShape: FieldShapes<InsuranceDocumentGroup> = {
  id: 'number',
  title: 'string',
  emoji: orElse('string', ''),
  'context?': 'string',
  createdAt: 'string',
  documents: [
    {
      ...documentShape,
      // Nothing but its id is sure here.
      type: orElse('string', InsuranceDocumentTypes.Claim),
      status: orElse('string', InsuranceDocumentDetailedStatus.DocumentReceived),
      createdAt: orElse('string', ''),
    },
  ],
  careEvents: orElse(['unknown'], []),
}
