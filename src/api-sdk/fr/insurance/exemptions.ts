import { mutation, query, url, type Id } from '../../core'
import { exemptionShape, type ExemptionToConfirm } from '../records/company'

export const useExemptionQuery = query((exemptionId: Id) => ({
  key: ['useExemptionQuery', { exemptionId }, 'Exemption'],
  get: url<ExemptionToConfirm>`/exemptions/${exemptionId}`,
  shape: exemptionShape,
}))

/** For an exempted employee whom we cover elsewhere: the server writes the proof itself. */
export const useGenerateExemptionJustificationMutation = mutation({
  send: ({ exemptionId }: { exemptionId: Id }, { api }) =>
    api.post(url`/exemptions/${exemptionId}/generate_justification`),
  refresh: 'all',
  waits: true,
})
