import { orFalse, type FieldShapes } from '../../core/shape'

export const hospitalizationDeclarationStatuses = [
  'in_review',
  'more_information_required',
  'partially_covered',
  'covered',
  'not_covered',
] as const
export type HospitalizationDeclarationStatus = (typeof hospitalizationDeclarationStatuses)[number]

export const hospitalizationDeclarationTypes = [
  'other',
  'child_birth',
  'disease',
  'examination',
  'accident',
  'sterilization',
  'fertility_treatment',
] as const
export type HospitalizationDeclarationType = (typeof hospitalizationDeclarationTypes)[number]

export const mandatoryHospitalizationRoomTypes = ['single', 'multi', 'home'] as const
export const hospitalizationRoomTypes = ['unknown', ...mandatoryHospitalizationRoomTypes] as const
export type HospitalizationRoomType = (typeof hospitalizationRoomTypes)[number]

export const hospitalizationAccidentCircumstances = ['work', 'school', 'club', 'other'] as const
export type HospitalizationAccidentCircumstance = (typeof hospitalizationAccidentCircumstances)[number]

/** A declared stay as the journal lists it. */
export interface JournalHospitalizationDeclaration {
  id: number
  status: HospitalizationDeclarationStatus
  plannedAt: string | null
  insuranceProfileId: number | null
}

export const journalDeclarationShape: FieldShapes<JournalHospitalizationDeclaration> = {
  id: 'number',
  status: 'string',
  'plannedAt?': 'string',
  'insuranceProfileId?': 'number',
}

export interface HospitalizationDeclaration extends JournalHospitalizationDeclaration {
  type: HospitalizationDeclarationType
  hospitalInformed: boolean
  /** The first and the last day on which care around the stay is covered. */
  preHospitalizationStart: string | null
  postHospitalizationEnd: string | null
  description: string | null
  accidentCircumstance: HospitalizationAccidentCircumstance | null
  roomType: HospitalizationRoomType | null
  hospitalName: string | null
  beneficiaryFirstName: string | null
}

export const declarationShape: FieldShapes<HospitalizationDeclaration> = {
  ...journalDeclarationShape,
  type: 'string',
  hospitalInformed: orFalse,
  'preHospitalizationStart?': 'string',
  'postHospitalizationEnd?': 'string',
  'description?': 'string',
  'accidentCircumstance?': 'string',
  'roomType?': 'string',
  'hospitalName?': 'string',
  'beneficiaryFirstName?': 'string',
}
