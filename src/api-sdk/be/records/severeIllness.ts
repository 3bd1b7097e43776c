import { orElse, type FieldShapes } from '../../core/shape'
import type { Id } from '../../core/url'

/** A recognised illness as the journal lists it. */
export interface JournalSevereIllness {
  id: number
  startDate: string | null
  insuranceProfileId: number | null
}

export const journalSevereIllnessShape: FieldShapes<JournalSevereIllness> = {
  id: 'number',
  'startDate?': 'string',
  'insuranceProfileId?': 'number',
}

export interface SevereIllnessDocument {
  documentId: number
  documentUploadedAt: string | null
  documentPolicyScopedNumber: Id | null
  documentType: string | null
  documentSubType: string | null
}

export interface SevereIllness extends JournalSevereIllness {
  severeIllnessType: string | null
  endDate: string | null
  medicalDocuments: SevereIllnessDocument[]
}

export const severeIllnessShape: FieldShapes<SevereIllness> = {
  ...journalSevereIllnessShape,
  'severeIllnessType?': 'string',
  'endDate?': 'string',
  medicalDocuments: orElse(
    [
      {
        documentId: 'number',
        'documentUploadedAt?': 'string',
        'documentPolicyScopedNumber?': 'id',
        'documentType?': 'string',
        'documentSubType?': 'string',
      },
    ],
    [],
  ),
}
