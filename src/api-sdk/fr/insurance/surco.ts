// "Surco": another insurer pays first, and Kivo second.
import { convertObjectKeysToSnakeCase } from '../../core/caseConversion'
import { mutation, query, url, type Id } from '../../core/endpoints'
import { wholeList, type FieldShapes } from '../../core/shape'
import { QueryKeyTag } from '../keys'

export interface SurcoPeriod {
  startDate: string
  endDate?: string | null
}

const periodShape: FieldShapes<SurcoPeriod> = { startDate: 'string', 'endDate?': 'string' }

type Declaration = SurcoPeriod & { insuranceProfileId: Id }

export const useSurcoPeriodsQuery = query((insuranceProfileId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, 'surco', insuranceProfileId],
  get: url<{ periods: SurcoPeriod[] }>`/insurance_profiles/${insuranceProfileId}/surco`,
  shape: { periods: wholeList(periodShape) },
  pick: ({ periods }) => periods,
  pickedShape: wholeList(periodShape),
  rule: 'fixed',
}))

export const useAddSurcoMutation = mutation({
  send: ({ insuranceProfileId, ...period }: Declaration & { commit: boolean }, { api }) =>
    api.post(url`/insurance_profiles/${insuranceProfileId}/surco/add`, convertObjectKeysToSnakeCase(period)),
  refresh: 'all',
})

/** `kivoAlwaysPrimary`: Kivo was the first insurer during the whole period. */
export const useSurcoClearSuspicionMutation = mutation({
  send: ({ insuranceProfileId, ...period }: Declaration & { kivoAlwaysPrimary: boolean }, { api }) =>
    api.post(
      url`/insurance_profiles/${insuranceProfileId}/surco/clear_suspicion`,
      convertObjectKeysToSnakeCase(period),
    ),
  refresh: 'all',
})
