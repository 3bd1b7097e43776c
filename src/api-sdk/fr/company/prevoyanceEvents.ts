// What the deaths, permanent disabilities and work stoppages of employees have in common on administrators' web pages.
import type { NamedFile } from '@/platform/files'
import {
  convertObjectKeysToSnakeCase,
  createForm,
  isRefusal,
  isSameId,
  mutation,
  UnconfirmedError,
  url,
  type Id,
  type Tools,
} from '../../core'
import { toParts } from '../../core/http/files'
import { knownBefore, orUnconfirmed, sendAndCompare, sendOrFind } from '../../core/sendAndCheck'
import type { PrevoyanceDocumentType } from '../enums/prevoyance'
import { useSeveralCompaniesQuery, type SeveralCompaniesOptions } from './severalCompanies'

type Kind = 'deaths' | 'permanent_disabilities' | 'work_stoppages'

interface Event {
  id: Id
  documents: { id: Id }[]
}

const eventsOf = (companyId: Id, kind: Kind) => url<Event[]>`/companies/${companyId}/${kind}`

/** A hook for the events of several companies in one list. It fails when those of one company can't be read. */
export const eventsQuery = (name: string, kind: Kind) =>
  function useEventsQuery(companyIds: readonly Id[], options?: SeveralCompaniesOptions) {
    const pathOf = (companyId: Id) => eventsOf(companyId, kind)
    return useSeveralCompaniesQuery<unknown[]>(
      { queryKey: [name, { companyIds }], companyIds, pathOf },
      options,
      (lists) => lists.flat(),
    )
  }

/** Makes an event once: when the answer is lost, it is the one that the company didn't have before. */
export async function declareEvent<Declaration extends { companyId: Id }>(
  kind: Kind,
  declaration: Declaration,
  { api }: Tools,
) {
  const read = () => api.get(eventsOf(declaration.companyId, kind))
  const former = await knownBefore(read())
  return sendOrFind(
    () => api.post(url<Event>`/admin/${kind}`, convertObjectKeysToSnakeCase(declaration)),
    async (failure) => {
      if (isRefusal(failure)) return undefined
      if (!former) throw new UnconfirmedError()
      const isNew = ({ id }: Event) => !former.some((event) => isSameId(event.id, id))
      const [event, ...others] = (await orUnconfirmed(read())).filter(isNew)
      // A colleague has declared one in the same moment, and its papers must reach the right employee.
      if (others.length) throw new UnconfirmedError()
      return event
    },
  )
}

export async function uploadPrevoyanceDocuments(
  { api }: Tools,
  kind: Kind,
  eventId: Id,
  files: NamedFile[],
  documentType?: PrevoyanceDocumentType,
) {
  const form = await createForm([{ document_type: documentType }, ...toParts(files)])
  return sendAndCompare(
    () => api.post(url`/admin/${kind}/${eventId}/documents`, form),
    async () => (await api.get(url<Event>`/admin/${kind}/${eventId}`)).documents.map(({ id }) => id),
  )
}

/** Withdraws a document, or restores it. */
export const useUpdatePrevoyanceDocumentMutation = mutation({
  ifLost: 'again',
  send: (
    { prevoyanceDocumentId, isTombstoned }: { prevoyanceDocumentId: Id; isTombstoned: boolean },
    { api },
  ) => api.patch(url`/admin/prevoyance_documents/${prevoyanceDocumentId}`, { is_tombstoned: isTombstoned }),
  refresh: 'all',
  waits: true,
})
