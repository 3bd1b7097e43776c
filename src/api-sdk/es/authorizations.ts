import type { LocalFile } from '@/platform/files'
import { forCurrentUser, orFalse, query, url, type Id } from '../core/endpoints'
import { toAttachment } from './attachments'
import type { DoctorSearchResult } from './doctorRecords'

/** A test or a treatment. */
export interface CareAct {
  /** Mostly the code of its specialty, a hyphen and a number. */
  kivoId: string
  /** Its name, in capitals. */
  service: string
  emoji: string
  specialty: string
  /** "hospital", or "doubt" when it may take place in one. Anything else is done by a clinic or a doctor. */
  scope: string
  requiresMedicalReport: boolean
  needsAuthorization: boolean
  needsPrescription: boolean
}

/** As the search service holds it. */
export type CareActRecord = {
  objectID: string
  service?: string
  emoji?: string
  specialty?: string
  scope?: string
  requires_medical_report?: boolean
  needs_authorization?: boolean
  needs_prescription?: boolean
}

export interface AuthorizationState {
  careAct: CareAct | null
  /** The id of the person's entry in the family, not their user id. */
  dependentId: number | null
  /** The pages of the prescription. */
  files: LocalFile[]
  medicalReportFiles: LocalFile[]
  performer: DoctorSearchResult | null
  hospital: DoctorSearchResult | null
  /** "yyyy-mm-dd" */
  hospitalizationDate: string | null
  hospitalizationOvernightStay: boolean | null
}

export const useHasMadeAuthorizationRequestQuery = forCurrentUser(
  query((userId: Id) => ({
    key: ['hasMadeAuthorizationRequest', { userId }],
    get: url<{ hasMadeAuthorizationRequest: boolean }>`/users/${userId}/has_made_authorization_request`,
    shape: { hasMadeAuthorizationRequest: orFalse },
  })),
)

export const createAuthorizationRequest = (userId: Id, request: AuthorizationState) => ({
  path: url`/users/${userId}/authorizations`.text,
  fields: {
    dependent_id: request.dependentId,
    service_id: request.careAct?.kivoId,
    performer_id: request.performer?.kivoId,
    performer_is_clinic: request.performer?.isPointOfService,
    hospital_id: request.hospital?.kivoId,
    hospitalization_date: request.hospitalizationDate,
    hospitalization_overnight: request.hospitalizationOvernightStay,
  },
  papers: [...request.files, ...request.medicalReportFiles].map(toAttachment),
})
