import type {
  DocumentGroupContext,
  InsuranceDocumentCategory,
  InsuranceDocumentDetailedStatus,
  InsuranceDocumentTypes,
} from '../enums/documents'
import type { CareEventPublic } from './careEvent'

export interface QuoteResultGroup {
  quotesCoverageComputationResultGroupId: number
  estimatedAt: string | null
  createdAt: string
  emailSentAt?: string | null
  /** The estimate, as a PDF. */
  publicUri?: string
  quotes: { emailSentAt: string | null }[]
}

/** A paper that the member has sent. */
export interface InsuranceDocumentPublic {
  id: number
  /** Its number within the policy: the one that members see. */
  policyScopedId: number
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

/** The papers of one care. It has no care events until they have been read. */
export interface InsuranceDocumentGroup {
  id: number
  title: string
  emoji: string
  context: DocumentGroupContext | null
  createdAt: string
  documents: InsuranceDocumentPublic[]
  careEvents: CareEventPublic[]
}
