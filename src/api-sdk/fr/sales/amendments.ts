// Changes to what a company has subscribed to, which somebody then signs: only sales pages propose them.
import { formatDate, type DateValue } from '@/foundation/dates'
import { convertObjectKeysToSnakeCase, mutation, type Id } from '../../core'

export const useCreateHealthAmendmentProposalMutation = mutation({
  ifLost: 'unknown',
  send: (amendment: object, { api }) =>
    api.post('/health-amendment-proposal', convertObjectKeysToSnakeCase(amendment)),
  refresh: 'all',
  waits: true,
})

export const useCreatePrevoyanceAmendmentProposalMutation = mutation({
  ifLost: 'unknown',
  send: (amendment: { startDate: DateValue; [field: string]: unknown }, { api }) =>
    api.post('/prevoyance-amendment-proposal', {
      ...convertObjectKeysToSnakeCase<object>(amendment),
      start_date: formatDate(amendment.startDate, 'yyyy-mm-dd'),
    }),
  refresh: 'all',
  waits: true,
})

export const useRequestSignatureMutation = mutation({
  ifLost: 'unknown',
  send: ({ proposalId }: { proposalId: Id }, { api }) =>
    api.post('/signature-request', { proposal_id: proposalId }),
  refresh: 'all',
  waits: true,
})
