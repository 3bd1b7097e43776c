// A company's contract for work stoppage, disability and death: only administrators' web pages use it.
import { mutation, query, url, type Id } from '../../core'
import { QueryKeyTag } from '../keys'

/** Whether the company's payroll declarations arrive. */
export const usePrevoyanceDsnStatusQuery = query((prevoyanceContractId: Id) => ({
  key: [QueryKeyTag.CompanyApi, 'prevoyanceDsnStatus', prevoyanceContractId],
  get: url`/prevoyance_contracts/${prevoyanceContractId}/dsn_status`,
  own: { staleTime: Infinity, retry: false },
}))

/** The sheets that tell a payroll program how to declare the contract. */
export const usePrevoyanceFicheDeParametragePerYearQuery = query((prevoyanceContractId: Id) => ({
  key: [{ prevoyanceContractId }, 'prevoyanceFichesDeParametrage'],
  get: url`/prevoyance_contracts/${prevoyanceContractId}/fiches_de_parametrage_per_year`,
}))

interface PrevoyanceContractTerms {
  /** Absent for a new contract. */
  id?: Id
  /** Null takes the date back. */
  startDate?: string | null
  /** A contract stays with its company, so this counts for a new one only. */
  companyId?: Id
  prevoyancePlanId?: Id
}

/** Resolves to the contract's id. */
export const useCreateOrUpdatePrevoyanceContractMutation = mutation({
  ifLost: 'unknown',
  async send({ id, startDate, companyId, prevoyancePlanId }: PrevoyanceContractTerms, { api }) {
    const body = {
      start_date: startDate,
      company_id: (!id && companyId) || undefined,
      prevoyance_plan_id: prevoyancePlanId || undefined,
    }
    if (Object.values(body).every((value) => value === undefined)) throw new Error('Missing fields to update')
    const contract = await (id
      ? api.patch(url<{ id: Id }>`/prevoyance_contracts/${id}`, body)
      : api.post(url<{ id: Id }>`/prevoyance_contracts`, body))
    return contract.id
  },
  refresh: 'all',
  waits: true,
})
