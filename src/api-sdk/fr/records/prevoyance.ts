import { orElse, orFalse, wholeList, type FieldShapes } from '../../core/shape'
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

export const prevoyanceEventShape: FieldShapes<PrevoyanceEvent> = {
  id: 'number',
  type: 'string',
  date: 'string',
  'endDate?': 'string',
  'workStoppageStatus?': 'string',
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

const prevoyanceDocumentShape: FieldShapes<PrevoyanceDocument> = {
  id: 'number',
  type: 'string',
  validationStatus: 'string',
  uploadDate: 'string',
  uploader: {
    uploadedByKivo: orFalse,
    'userId?': 'number',
    'normalizedFirstName?': 'string',
    'normalizedLastName?': 'string',
  },
}

export interface PrevoyanceEventDetail extends PrevoyanceEvent {
  documents?: PrevoyanceDocument[]
  missingDocuments?: (PrevoyanceDocumentType | PrevoyanceDocumentTypeWithStatus)[]
}

export const prevoyanceEventDetailShape: FieldShapes<PrevoyanceEventDetail> = {
  ...prevoyanceEventShape,
  'documents?': [prevoyanceDocumentShape],
  'missingDocuments?': wholeList('string'),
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

const prevoyanceGuaranteeShape: FieldShapes<PrevoyanceGuarantee> = {
  id: 'number',
  name: orElse('string', ''),
  'title?': 'string',
  'subTitle?': 'string',
  claim: 'string',
  'subClaim?': 'string',
  'description?': 'string',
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

export const prevoyancePlanShape: FieldShapes<PrevoyancePlan> = {
  renderedGuarantees: [
    {
      id: 'number',
      title: 'string',
      'subTitle?': 'string',
      category: 'string',
      guarantees: [prevoyanceGuaranteeShape],
    },
  ],
}
