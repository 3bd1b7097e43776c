import { mutation, orElse, query, url, wholeList } from '../core/endpoints'
import { dependentShape, type BeDependent } from './records/family'
import { reasonShape, type ReimbursementReasonItem } from './records/reimbursementReason'

/** The people for whom the member may claim, and those whose cover is still to start. */
export const useDependentsForReimbursementQuery = query(() => ({
  key: ['useDependentsForReimbursementQuery'],
  get: url<BeDependent[]>`/dependents/for_reimbursement?include_future_enrollments=true`,
  // Without one of them, a claim would be made for another person: somebody alone isn't asked for whom.
  shape: wholeList(dependentShape),
}))

export const useRequiredDocumentsPerCareActTypeQuery = query(() => ({
  key: ['useRequiredDocumentsPerCareActTypeQuery'],
  get: url<ReimbursementReasonItem[]>`/reimbursement_request/required_documents_per_type`,
  shape: orElse([reasonShape], []),
}))

/** Gives the address of a local file, which is why it is no query: the next start deletes the file. */
export const useDownloadDentalFormMutation = mutation({
  ifLost: 'again',
  send: ({ formName, lang }: { formName: string; lang: string }, { rawApi }) =>
    rawApi.fileDownload(url`/public_files/dental_forms/${formName}`, { queryParams: { lang } }, 'pdf'),
})
