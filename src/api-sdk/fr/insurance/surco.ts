// "Surco": another insurer pays first, and Kivo second.
import { convertObjectKeysToSnakeCase } from '../../core/caseConversion'
import { mutation, query, url, type Id } from '../../core/endpoints'
import { sendAndCheck } from '../../core/sendAndCheck'
import { wholeList, type FieldShapes } from '../../core/shape'
import { QueryKeyTag } from '../keys'

export interface SurcoPeriod {
  startDate: string
  endDate?: string | null
}

const periodShape: FieldShapes<SurcoPeriod> = { startDate: 'string', 'endDate?': 'string' }

type Declaration = SurcoPeriod & { insuranceProfileId: Id }

const periodsOf = (insuranceProfileId: Id) =>
  url<{ periods: SurcoPeriod[] }>`/insurance_profiles/${insuranceProfileId}/surco`

export const useSurcoPeriodsQuery = query((insuranceProfileId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, 'surco', insuranceProfileId],
  get: periodsOf(insuranceProfileId),
  shape: { periods: wholeList(periodShape) },
  pick: ({ periods }) => periods,
  pickedShape: wholeList(periodShape),
  rule: 'fixed',
}))

/** A period that the server knows already isn't sent again. */
export const useAddSurcoMutation = mutation({
  ifLost: 'settled',
  async send({ insuranceProfileId, ...period }: Declaration & { commit: boolean }, { api }) {
    const isKnown = async () => {
      const { periods } = await api.get(periodsOf(insuranceProfileId))
      return periods.some(
        ({ startDate, endDate }) =>
          startDate === period.startDate && (endDate ?? '') === (period.endDate ?? ''),
      )
    }
    if (await isKnown().catch(() => false)) return
    const path = url`/insurance_profiles/${insuranceProfileId}/surco/add`
    await sendAndCheck(() => api.post(path, convertObjectKeysToSnakeCase(period)), isKnown)
  },
  refresh: 'all',
})

/** `kivoAlwaysPrimary`: Kivo was the first insurer during the whole period. */
export const useSurcoClearSuspicionMutation = mutation({
  ifLost: 'again',
  send: ({ insuranceProfileId, ...period }: Declaration & { kivoAlwaysPrimary: boolean }, { api }) =>
    api.post(
      url`/insurance_profiles/${insuranceProfileId}/surco/clear_suspicion`,
      convertObjectKeysToSnakeCase(period),
    ),
  refresh: 'all',
})
