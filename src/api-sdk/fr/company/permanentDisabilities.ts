// A company declares an employee's permanent disability to the provident cover: only administrators' web pages do so.
import type { NamedFile } from '@/platform/files'
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../../core'
import { eventsQuery, uploadPrevoyanceDocuments } from './prevoyanceEvents'

export const usePermanentDisabilityQuery = query((permanentDisabilityId: Id) => ({
  key: ['internalizedPermanentDisability', { permanentDisabilityId }],
  get: url`/admin/permanent_disabilities/${permanentDisabilityId}`,
  shape: 'unknown',
  saved: false,
}))

/** Those of all the companies in one list. */
export const usePermanentDisabilitiesQuery = eventsQuery(
  'internalizedPermanentDisabilities',
  'permanent_disabilities',
)

interface PermanentDisability {
  companyId: Id
  employeeId: Id
  date: string
  birthDate: string
  professionalCategory: string
}

export const useCreatePermanentDisabilityMutation = mutation({
  send: (disability: PermanentDisability, { api }) =>
    api.post(url<{ id: Id }>`/admin/permanent_disabilities`, convertObjectKeysToSnakeCase(disability)),
  refresh: 'all',
  waits: true,
})

export const useCancelPermanentDisabilityMutation = mutation({
  send: ({ permanentDisabilityId }: { permanentDisabilityId: Id }, { api }) =>
    api.post(url`/admin/permanent_disabilities/${permanentDisabilityId}/cancel`),
  refresh: 'all',
  waits: true,
})

export const useUploadPermanentDisabilityDocumentsMutation = mutation({
  send: ({ permanentDisabilityId, files }: { permanentDisabilityId: Id; files: NamedFile[] }, tools) =>
    uploadPrevoyanceDocuments(tools, 'permanent_disabilities', permanentDisabilityId, files),
  refresh: 'all',
  waits: true,
})
