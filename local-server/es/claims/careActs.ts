/*
 * Sample care acts for authorisation requests, whose check reads from them whether a request is
 * needed and how many files it must have.
 */
import type { CareActRecord } from '../../../src/api-sdk/es/authorizations'

/**
 * Spread first in each record, so the record's own fields win: the blood test turns
 * needs_authorization off, and a request for it is refused.
 */
const usual = {
  scope: 'clinic',
  requires_medical_report: false,
  needs_authorization: true,
  needs_prescription: true,
}

/** The search service's index of tests and treatments. */
export const careActs: CareActRecord[] = [
  {
    ...usual,
    objectID: '12000-101',
    service: 'EXTIRPACION DE LUNAR.CON BIOPSIA',
    emoji: '🔬',
    specialty: 'DERMATOLOGIA:CIRUGIA MENOR',
  },
  {
    ...usual,
    objectID: '41000-210',
    service: 'ARTROSCOPIA DE RODILLA',
    emoji: '🦵',
    specialty: 'TRAUMATOLOGIA',
    scope: 'hospital',
    requires_medical_report: true,
  },
  {
    ...usual,
    objectID: '21000-305',
    service: 'HISTEROSCOPIA',
    emoji: '🩺',
    specialty: 'GINECOLOGIA',
    scope: 'doubt',
  },
  {
    ...usual,
    objectID: '17001-001',
    service: 'ANALITICA DE SANGRE',
    emoji: '🩸',
    specialty: 'ANALISIS CLINICOS',
    needs_authorization: false,
  },
]
