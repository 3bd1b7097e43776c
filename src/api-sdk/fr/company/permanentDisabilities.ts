// A company declares an employee's permanent disability to the provident cover: only administrators' web pages do so.
import type { NamedFile } from '@/platform/files'
import { mutation, query, url, type Id } from '../../core'
import { declareEvent, eventsQuery, uploadPrevoyanceDocuments } from './prevoyanceEvents'

export const usePermanentDisabilityQuery = query((permanentDisabilityId: Id) => ({
  key: ['internalizedPermanentDisability', { permanentDisabilityId }],
  get: url`/admin/permanent_disabilities/${permanentDisabilityId}`,
}))

/** Those of all the companies in one list. */
export const usePermanentDisabilitiesQuery = eventsQuery(
  'internalizedPermanentDisabilities',
  'permanent_disabilities',
)

/**
 * Dates are texts such as '2026-12-20'. Apart from professionalCategory, these are the fields that
 * a declared death takes in the tests.
 */
interface PermanentDisability {
  companyId: Id
  employeeId: Id
  date: string
  birthDate: string
  professionalCategory: string
}

/**
 * Resolves to what declareEvent returns, whose id the upload and the cancellation need. When only
 * the answer is lost, the declaration still counts as made and isn't posted twice.
 */
export const useCreatePermanentDisabilityMutation = mutation({
  ifLost: 'settled',
  send: (disability: PermanentDisability, tools) => declareEvent('permanent_disabilities', disability, tools),
  refresh: 'all',
  waits: true,
})

/**
 * A post to the event's own cancel path, without a body. Once everything is refreshed, the event
 * is gone from the companies' list.
 */
export const useCancelPermanentDisabilityMutation = mutation({
  ifLost: 'unknown',
  send: ({ permanentDisabilityId }: { permanentDisabilityId: Id }, { api }) =>
    api.post(url`/admin/permanent_disabilities/${permanentDisabilityId}/cancel`),
  refresh: 'all',
  waits: true,
})

/**
 * Papers are sent apart from the declaration, so the disability must exist first. Unlike for a
 * work stoppage, no document type is given.
 */
export const useUploadPermanentDisabilityDocumentsMutation = mutation({
  ifLost: 'settled',
  send: ({ permanentDisabilityId, files }: { permanentDisabilityId: Id; files: NamedFile[] }, tools) =>
    uploadPrevoyanceDocuments(tools, 'permanent_disabilities', permanentDisabilityId, files),
  refresh: 'all',
  waits: true,
})
