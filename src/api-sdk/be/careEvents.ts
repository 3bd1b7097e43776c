import { convertObjectKeysToSnakeCase } from '../core/caseConversion'
import { query, search, url, type Id } from '../core/endpoints'
import {
  careEventDetailsShape,
  careEventShape,
  type CareEvent,
  type CareEventDetailsRecord,
  type CareEventKey,
} from './records/careEvent'

const own = { staleTime: 15 * 60_000 }

export const useCareEventsQuery = query(() => ({
  key: ['useJournalCareEventsQuery'],
  get: url<CareEvent[]>`/journal/care_events`,
  shape: [careEventShape],
  own,
}))

export const useCareEventDetailsQuery = query((careEventKey: CareEventKey) => ({
  key: ['useCareEventDetailsQuery', careEventKey],
  get: search(url<CareEventDetailsRecord>`/journal/care_event_details`, {
    care_event_key: JSON.stringify(convertObjectKeysToSnakeCase(careEventKey)),
  }),
  shape: careEventDetailsShape,
  mayBeWithdrawn: true,
  own,
}))

/** The cares that were read from a document. */
export const useDocumentCareEventsQuery = query((documentId: Id) => ({
  key: ['useDocumentCareEventsQuery', documentId],
  get: url<CareEvent[]>`/user_documents/${documentId}/care_events`,
  shape: [careEventShape],
  mayBeWithdrawn: true,
  own,
}))
