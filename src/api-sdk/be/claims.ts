import type { LocalFile } from '@/platform/files'
import { mutation, query, url, type Id } from '../core/endpoints'
import { dependentShape, type BeDependent } from './records/family'
import { reasonShape, type ReimbursementReasonItem } from './records/reimbursementReason'
import type { RequestType } from './records/reimbursementRequest'
import { REIMBURSEMENT_REQUESTS_KEY } from './reimbursementRequests'
import { useUserDocumentsQuery } from './documents'

/** The people for whom the member may claim, and those whose cover is still to start. */
export const useDependentsForReimbursementQuery = query(() => ({
  key: ['useDependentsForReimbursementQuery'],
  get: url<BeDependent[]>`/dependents/for_reimbursement?include_future_enrollments=true`,
  shape: [dependentShape],
}))

export const useRequiredDocumentsPerCareActTypeQuery = query(() => ({
  key: ['useRequiredDocumentsPerCareActTypeQuery'],
  get: url<ReimbursementReasonItem[]>`/reimbursement_request/required_documents_per_type`,
  shape: [reasonShape],
}))

/** Gives the address of a local file, which is why it is no query: the next start deletes the file. */
export const useDownloadDentalFormMutation = mutation({
  send: ({ formName, lang }: { formName: string; lang: string }, { rawApi }) =>
    rawApi.fileDownload(url`/public_files/dental_forms/${formName}`, { queryParams: { lang } }, 'pdf'),
})

export interface NewReimbursementRequest {
  userId: Id
  beneficiaryId: Id
  declaredCareActType: string
  requestType: RequestType
  platform: 'ios' | 'android'
  /** `documentType` is the name of the file's part in the form. */
  documents: { localFile: LocalFile; documentType: string }[]
  existingDocumentsIds: number[]
  commentFromUser?: string
  selectedHospitalizationDeclarationId?: Id
}

export const useCreateReimbursementRequestMutation = mutation({
  send: (request: NewReimbursementRequest, { rawApi }) =>
    rawApi.uploadFiles(
      url`/users/${request.userId}/reimbursement_request_with_documents`,
      request.documents.map(({ localFile, documentType }) => ({
        filePostDataName: documentType,
        fileName: documentType,
        fileUri: localFile.fileUri,
        mimeType: localFile.mimeType,
      })),
      {
        beneficiary_id: request.beneficiaryId,
        declared_care_act_type: request.declaredCareActType,
        existing_documents_ids: JSON.stringify(request.existingDocumentsIds),
        platform: request.platform,
        request_type: request.requestType,
        comment_from_user: request.commentFromUser,
        hospitalization_declaration_id: request.selectedHospitalizationDeclarationId,
      },
    ),
  refresh: () => [useUserDocumentsQuery.getKey(), REIMBURSEMENT_REQUESTS_KEY],
})
