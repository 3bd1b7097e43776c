import { mutation, url, type Id } from '../../core'
import { getAdminedCompanyCacheKey } from '../keys'
import type { Company } from '../records/company'
import type { Contract } from '../records/contract'

/** The DSN is a company's monthly payroll declaration. */
interface Acknowledgement {
  companyId: Id
  acknowledgementType: string
}

export const useCreateHealthDsnAcknowledgementMutation = mutation({
  async send({ companyId, acknowledgementType }: Acknowledgement, { api, cache }) {
    const queryKey = getAdminedCompanyCacheKey(companyId)
    void cache.cancelQueries({ queryKey })
    const changed = await api.post(
      url<Partial<Contract>>`/companies/${companyId}/dsn_acknowledgements/health/${acknowledgementType}`,
    )
    cache.setQueryData<Partial<Company>>(queryKey, (company) =>
      company?.currentContract
        ? { ...company, currentContract: { ...company.currentContract, ...changed } }
        : {},
    )
    return changed
  },
  refresh: 'all',
})
