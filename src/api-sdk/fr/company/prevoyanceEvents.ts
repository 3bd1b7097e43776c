// What the deaths, permanent disabilities and work stoppages of employees have in common on administrators' web pages.
import type { NamedFile } from '@/platform/files'
import { createForm, mutation, url, type Id, type Tools } from '../../core'
import { toParts } from '../../core/http/files'
import type { PrevoyanceDocumentType } from '../enums/prevoyance'
import { useSeveralCompaniesQuery, type SeveralCompaniesOptions } from './severalCompanies'

type Kind = 'deaths' | 'permanent_disabilities' | 'work_stoppages'

/** A hook for the events of several companies in one list. It fails when those of one company can't be read. */
export const eventsQuery = (name: string, kind: Kind) =>
  function useEventsQuery(companyIds: readonly Id[], options?: SeveralCompaniesOptions) {
    const pathOf = (companyId: Id) => url<unknown[]>`/companies/${companyId}/${kind}`
    return useSeveralCompaniesQuery(
      { queryKey: [name, { companyIds }], companyIds, pathOf },
      options,
      (lists) => lists.flat(),
    )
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
