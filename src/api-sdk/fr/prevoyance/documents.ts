import type { NamedFile } from '@/platform/files'
import { mutation, query, url, type Id } from '../../core/endpoints'
import { toParts } from '../../core/http/files'
import { PrevoyanceEventType, type PrevoyanceDocumentType } from '../enums/prevoyance'
import type { PrevoyanceEventDetail } from '../records/prevoyance'

const SEGMENTS = {
  [PrevoyanceEventType.WorkStoppage]: 'work_stoppages',
  [PrevoyanceEventType.PermanentDisability]: 'permanent_disabilities',
  [PrevoyanceEventType.Death]: 'deaths',
}

interface EventDocuments {
  files: NamedFile[]
  documentType: PrevoyanceDocumentType
  eventType: PrevoyanceEventType
  eventId: Id
}

export const useUploadMemberPrevoyanceDocumentsMutation = mutation({
  send: ({ files, documentType, eventType, eventId }: EventDocuments, { rawApi }) =>
    rawApi.uploadFiles(url`/member/${SEGMENTS[eventType]}/${eventId}/documents`, toParts(files), {
      document_type: documentType,
    }),
  ifLost: {
    async compare({ eventType, eventId }, { api }) {
      const event = await api.get(url<PrevoyanceEventDetail>`/member/${SEGMENTS[eventType]}/${eventId}`)
      return (event.documents ?? []).map(({ id }) => id)
    },
  },
  refresh: 'all',
  waits: true,
})

/** Withdraws a document, or restores it. */
export const useUpdateMemberPrevoyanceDocumentMutation = mutation({
  ifLost: 'again',
  send: (
    { prevoyanceDocumentId, isTombstoned }: { prevoyanceDocumentId: Id; isTombstoned: boolean },
    { api },
  ) => api.patch(url`/member/prevoyance_documents/${prevoyanceDocumentId}`, { is_tombstoned: isTombstoned }),
  refresh: 'all',
  waits: true,
})

export const useMemberPrevoyanceDocumentMobilePreviewQuery = query((prevoyanceDocumentId: Id) => ({
  key: ['memberPrevoyanceDocumentMobilePreview', { prevoyanceDocumentId }],
  get: url<{
    url: string
    mimeType: string
  }>`/member/prevoyance_documents/${prevoyanceDocumentId}/mobile-preview`,
  shape: { url: 'string', mimeType: 'string' },
}))

// A beneficiary clause says who receives the death benefits.

export const useUserBeneficiaryClausesQuery = query(() => ({
  key: ['useUserBeneficiaryClausesQuery'],
  get: url<unknown[]>`/member/prevoyance_documents/get_latest_beneficiary_clauses`,
  shape: ['unknown'],
}))

/** The latest one counts. */
export const useUploadMemberPrevoyanceBeneficiaryClauseMutation = mutation({
  ifLost: 'again',
  send: ({ files, prevoyanceContractId }: { files: NamedFile[]; prevoyanceContractId: Id }, { rawApi }) =>
    rawApi.uploadFiles('/member/prevoyance_documents/upload_beneficiary_clause', toParts(files), {
      prevoyance_contract_id: prevoyanceContractId,
    }),
  refresh: 'all',
  waits: true,
})

export const useDownloadBeneficiaryClauseMutation = mutation({
  ifLost: 'again',
  send: ({ prevoyanceContractId }: { prevoyanceContractId: Id }, { rawApi }) =>
    rawApi.fileDownload('/member/prevoyance_documents/download_beneficiary_clause_pdf', {
      queryParams: { prevoyance_contract_id: prevoyanceContractId },
      bustCache: true,
    }),
})

export const useDownloadBeneficiarySwornStatementMutation = mutation({
  ifLost: 'again',
  send: ({ swornStatementType }: { swornStatementType: string }, { rawApi }) =>
    rawApi.fileDownload('/member/prevoyance_documents/download_beneficiary_sworn_statement_pdf', {
      queryParams: { type: swornStatementType },
      bustCache: true,
    }),
})
