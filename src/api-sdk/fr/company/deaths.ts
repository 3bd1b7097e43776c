// A company declares the death of an employee to the provident cover: only administrators' web pages do so.
import type { NamedFile } from '@/platform/files'
import { mutation, query, url, type Id } from '../../core'
import { declareEvent, eventsQuery, uploadPrevoyanceDocuments } from './prevoyanceEvents'

export const useDeathQuery = query((deathId: Id) => ({
  key: ['internalizedDeath', { deathId }],
  get: url`/admin/deaths/${deathId}`,
}))

/** Those of all the companies in one list. */
export const useDeathsQuery = eventsQuery('internalizedDeaths', 'deaths')

interface Death {
  companyId: Id
  employeeId: Id
  date: string
  birthDate: string
}

export const useCreateDeathMutation = mutation({
  ifLost: 'settled',
  send: (death: Death, tools) => declareEvent('deaths', death, tools),
  refresh: 'all',
  waits: true,
})

export const useCancelDeathMutation = mutation({
  ifLost: 'unknown',
  send: ({ deathId }: { deathId: Id }, { api }) => api.post(url`/admin/deaths/${deathId}/cancel`),
  refresh: 'all',
  waits: true,
})

export const useUploadDeathDocumentsMutation = mutation({
  ifLost: 'settled',
  send: ({ deathId, files }: { deathId: Id; files: NamedFile[] }, tools) =>
    uploadPrevoyanceDocuments(tools, 'deaths', deathId, files),
  refresh: 'all',
  waits: true,
})
