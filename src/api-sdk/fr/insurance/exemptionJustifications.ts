// The papers that prove an exemption. Employees send them on the insurer's web pages, and administrators review them
// there; the app sends them with its other papers.
import type { NamedFile } from '@/platform/files'
import { createForm, mutation, query, url, useApiQuery, useRawApi, type Id, type Tools } from '../../core'
import { toParts } from '../../core/http/files'
import type { ExemptionDocument } from '../records/company'

const justificationsOf = (exemptionId: Id) =>
  url<ExemptionDocument[]>`/exemptions/${exemptionId}/justifications`

export const useExemptionJustificationsQuery = query((exemptionId: Id) => ({
  key: ['useExemptionJustificationsQuery', { exemptionId }, 'Exemption'],
  get: justificationsOf(exemptionId),
  shape: [{ id: 'number', createdAt: 'string', uri: 'string', status: 'string' }],
  saved: false,
}))

interface NewJustification {
  exemptionId: Id
  /** Either a file, or the address and name of one that is kept elsewhere. */
  file?: NamedFile
  file_url?: string
  file_name?: string
  status?: string
  endDate?: string
}

async function upload(exemptionId: Id, parts: Parameters<typeof createForm>[0], { api }: Tools) {
  await api.post(url`/exemptions/${exemptionId}/upload-justification`, await createForm(parts))
}

/** By them, one is found whose answer was lost. */
export const readExemptionProofIds = async (exemptionId: Id, { api }: Pick<Tools, 'api'>) =>
  (await api.get(justificationsOf(exemptionId))).map(({ id }) => id)

const ifLost = {
  compare: ({ exemptionId }: { exemptionId: Id }, tools: Tools) => readExemptionProofIds(exemptionId, tools),
}

export const useCreateExemptionJustificationDocumentMutation = mutation({
  ifLost,
  send: ({ exemptionId, file, file_url, file_name, status, endDate }: NewJustification, tools) =>
    upload(
      exemptionId,
      [
        ...toParts(file ? [file] : []),
        file_url && file_name ? { file_url, file_name } : {},
        { status: status || null, end_date: endDate || null },
      ],
      tools,
    ),
  refresh: 'all',
})

export const useUploadExemptionJustificationMutation = mutation({
  ifLost,
  send: ({ exemptionId, file }: { exemptionId: Id; file: NamedFile }, tools) =>
    upload(exemptionId, toParts([file]), tools),
  refresh: 'all',
  yields: true,
})

/** The fields of the record, with the server's names. */
interface JustificationChange {
  status?: string
  end_date?: string | null
  comment?: string | null
  rejection_reason?: string | null
  rejection_reason_other_text?: string | null
}

export function useUpdateExemptionJustificationMutation(justificationId: Id) {
  const useUpdate = mutation({
    ifLost: 'again',
    send: (change: JustificationChange, { api }) =>
      api.patch(url`/exemption_justifications/${justificationId}`, change),
    refresh: 'all',
  })
  return useUpdate()
}

interface Review {
  justificationId: Id
  status: string
  rejectionReason?: string | null
}

export const useExemptionJustificationReviewAdminMutation = mutation({
  ifLost: 'again',
  send: ({ justificationId, status, rejectionReason }: Review, { api }) =>
    api.post(url`/exemption_justifications/review/${justificationId}/admin`, {
      status,
      rejection_reason: rejectionReason || undefined,
    }),
  refresh: 'all',
  waits: true,
  yields: true,
})

/** The paper itself. While another one loads, or when it can't be read, the former one isn't shown in its place. */
export function useExemptionJustificationView(justificationId: Id | null | undefined) {
  const rawApi = useRawApi()
  const path = url<Response>`/exemption_justifications/view/${justificationId}`
  const { data, isFetching } = useApiQuery<unknown>(
    ['useExemptionJustificationView', { justificationId }],
    async () => (await rawApi.get(path)).blob(),
    { shape: 'unknown', saved: false, gcTime: 0, enabled: path.ready },
  )
  const fileZora = data as Blob | undefined
  return { loading: isFetching, fileZora, fileType: fileZora?.type ?? '' }
}
