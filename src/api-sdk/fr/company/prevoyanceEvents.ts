// What the deaths, permanent disabilities and work stoppages of employees have in common on administrators' web pages.
import type { NamedFile } from '@/platform/files'
import { createForm, mutation, url, useApiQuery, useCamelCaseApi, type Id, type Tools } from '../../core'
import { toParts } from '../../core/http/files'
import type { PrevoyanceDocumentType } from '../enums/prevoyance'

type Kind = 'deaths' | 'permanent_disabilities' | 'work_stoppages'

/** A hook for the events of several companies in one list. It fails when those of one company can't be read. */
export const eventsQuery = (name: string, kind: Kind) =>
  function useEventsQuery(companyIds: readonly Id[], isWanted = true) {
    const api = useCamelCaseApi()
    const read = (companyId: Id) => api.get(url<unknown[]>`/companies/${companyId}/${kind}`)
    return useApiQuery([name, { companyIds }], async () => (await Promise.all(companyIds.map(read))).flat(), {
      shape: ['unknown'],
      saved: false,
      enabled: isWanted && companyIds.length > 0,
    })
  }

export const uploadPrevoyanceDocuments = async (
  { api }: Tools,
  kind: Kind,
  eventId: Id,
  files: NamedFile[],
  documentType?: PrevoyanceDocumentType,
) =>
  api.post(
    url`/admin/${kind}/${eventId}/documents`,
    await createForm([{ document_type: documentType }, ...toParts(files)]),
  )

/** Withdraws a document, or restores it. */
export const useUpdatePrevoyanceDocumentMutation = mutation({
  send: (
    { prevoyanceDocumentId, isTombstoned }: { prevoyanceDocumentId: Id; isTombstoned: boolean },
    { api },
  ) => api.patch(url`/admin/prevoyance_documents/${prevoyanceDocumentId}`, { is_tombstoned: isTombstoned }),
  refresh: 'all',
  waits: true,
})
