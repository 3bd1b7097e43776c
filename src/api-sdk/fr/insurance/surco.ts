// "Surco": another insurer pays first, and Kivo second.
import { addDays } from 'date-fns/addDays'
import { formatDate, hasEnded, parseDate, readToday } from '@/foundation/dates'
import { convertObjectKeysToSnakeCase } from '../../core/caseConversion'
import { mutation, query, url, type Id } from '../../core/endpoints'
import { sendAndCheck } from '../../core/sendAndCheck'
import type { Tools } from '../../core/tools'
import { ifMissing, shaped, wholeList, type FieldShapes } from '../../core/shape'
import { QueryKeyTag } from '../keys'
import { findClaimsInDoubt, setOtherInsurerAnswered } from './careEvents'

export interface SurcoPeriod {
  startDate: string
  endDate?: string | null
}

const periodShape: FieldShapes<SurcoPeriod> = { startDate: 'string', 'endDate?': 'string' }
const surcoShape = { periods: ifMissing(wholeList(periodShape), []) }

type Declaration = SurcoPeriod & { insuranceProfileId: Id }

const periodsOf = (insuranceProfileId: Id) =>
  url<{ periods: SurcoPeriod[] }>`/insurance_profiles/${insuranceProfileId}/surco`

export const useSurcoPeriodsQuery = query((insuranceProfileId: Id) => ({
  key: [QueryKeyTag.InsuranceApi, 'surco', insuranceProfileId],
  get: periodsOf(insuranceProfileId),
  shape: surcoShape,
  pick: ({ periods }) => periods,
  pickedShape: wholeList(periodShape),
  rule: 'fixed',
}))

/** Not the claims after a success: the server may need a while to take them up, and would ask the same again. */
const refreshPeople = (_: unknown, { userId }: Tools, error: unknown) =>
  error
    ? [[]]
    : [
        [QueryKeyTag.InsuranceApi, { userId }],
        [QueryKeyTag.InsuranceApi, 'insuranceProfileByUserId'],
        [QueryKeyTag.InsuranceApi, 'surco'],
      ]

/** A period that the server knows already isn't sent again. */
export const useAddSurcoMutation = mutation({
  ifLost: 'settled',
  async send({ insuranceProfileId, ...period }: Declaration & { commit: boolean }, { api, cache }) {
    const isKnown = async () => {
      const { periods } = shaped(await api.get(periodsOf(insuranceProfileId)), surcoShape)
      return periods.some(
        ({ startDate, endDate }) =>
          startDate === period.startDate && (endDate ?? '') === (period.endDate ?? ''),
      )
    }
    const path = url`/insurance_profiles/${insuranceProfileId}/surco/add`
    if (!(await isKnown().catch(() => false)))
      await sendAndCheck(() => api.post(path, convertObjectKeysToSnakeCase(period)), isKnown)
    await setOtherInsurerAnswered(insuranceProfileId, cache, period)
  },
  refresh: refreshPeople,
})

/** From this day on, none of the periods that are over says that another insurer came first. */
function firstDayAfter(periods: readonly SurcoPeriod[]) {
  const lastDays = periods.flatMap(({ endDate }) =>
    endDate && hasEnded(endDate, readToday()) ? endDate : [],
  )
  const lastDay = lastDays.sort().at(-1)
  return lastDay && formatDate(addDays(parseDate(lastDay), 1), 'yyyy-mm-dd')
}

/**
 * `kivoAlwaysPrimary`: Kivo was the first insurer during the whole period. It reaches back to every claim that asks, since
 * one may be from a cover before the present one.
 */
export const useSurcoClearSuspicionMutation = mutation({
  ifLost: 'again',
  async send(
    { insuranceProfileId, ...period }: Declaration & { kivoAlwaysPrimary: boolean },
    { api, cache },
  ) {
    const path = url`/insurance_profiles/${insuranceProfileId}/surco/clear_suspicion`
    // The answer counts all the same where they can't be read.
    const known = await api.get(periodsOf(insuranceProfileId)).catch(() => undefined)
    const firstDay = [period.startDate, firstDayAfter(known?.periods ?? [])].filter(Boolean).sort().at(-1)
    const careDays = findClaimsInDoubt(insuranceProfileId, cache).map(({ careDate }) => careDate.slice(0, 10))
    const [startDate] = [firstDay, ...careDays].filter(Boolean).sort()
    await api.post(path, convertObjectKeysToSnakeCase({ ...period, startDate }))
    await setOtherInsurerAnswered(insuranceProfileId, cache)
  },
  refresh: refreshPeople,
})
