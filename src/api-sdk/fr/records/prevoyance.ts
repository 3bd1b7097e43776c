import type {
  PrevoyanceDocumentType,
  PrevoyanceDocumentTypeWithStatus,
  PrevoyanceDocumentValidationStatus,
  PrevoyanceEventType,
  PrevoyanceWorkStoppageStatus,
} from '../enums/prevoyance'

/** The server has more values than the app tells apart. */
type OrOther<Known> = Known | (string & {})

/** A work stoppage, a permanent disability or a death. */
export interface PrevoyanceEvent {
  id: number
  type: PrevoyanceEventType
  date: string
  endDate: string | null
  workStoppageStatus?: OrOther<PrevoyanceWorkStoppageStatus>
}

export interface PrevoyanceDocument {
  id: number
  type: PrevoyanceDocumentType
  validationStatus: OrOther<PrevoyanceDocumentValidationStatus>
  uploadDate: string
  uploader: {
    uploadedByKivo: boolean
    userId?: number | null
    normalizedFirstName?: string | null
    normalizedLastName?: string | null
  }
}

export interface PrevoyanceEventDetail extends PrevoyanceEvent {
  documents?: PrevoyanceDocument[]
  missingDocuments?: (PrevoyanceDocumentType | PrevoyanceDocumentTypeWithStatus)[]
}

export interface WorkStoppage extends PrevoyanceEventDetail {
  workStoppageStatus: OrOther<PrevoyanceWorkStoppageStatus>
}

/** Its texts may hold the tags of the app's own texts. */
export interface PrevoyanceGuarantee {
  id: number
  name: string
  title?: string | null
  subTitle?: string | null
  claim: string
  subClaim?: string | null
  description?: string | null
}

export interface PrevoyanceGuaranteeGroup {
  id: number
  title: string
  subTitle?: string | null
  category: 'temporary_disability' | 'permanent_disability' | 'death'
  guarantees: PrevoyanceGuarantee[]
}

export interface PrevoyancePlan {
  renderedGuarantees: PrevoyanceGuaranteeGroup[]
}
