// An administrator confirms how the company's payroll program declares its contracts: only their web pages do so.
import { mutation, url, type Id, type Tools } from '../../core'
import { getAdminedCompanyCacheKey } from '../keys'
import type { Company } from '../records/company'
import type { Contract } from '../records/contract'
import { companyContractUpdateAction } from '../store/companyResources'

/** The DSN is a company's monthly payroll declaration. */
interface Acknowledgement {
  companyId: Id
  acknowledgementType: string
}

/** A company that is still being read would overwrite what follows. */
function stopReading({ companyId }: Acknowledgement, { cache }: Tools) {
  // The cancelling is started but not awaited, so it does not hold up the request. exact limits it
  // to this company's own key and spares longer keys that begin with it.
  void cache.cancelQueries({ queryKey: getAdminedCompanyCacheKey(companyId), exact: true })
}

const forHealth = (method: 'post' | 'del') =>
  mutation({
    ifLost: 'again',
    // The older read is stopped before the request leaves. The answer then goes to the cache and
    // the store, so both have the change before the refresh.
    async send(acknowledgement: Acknowledgement, tools) {
      const { companyId, acknowledgementType } = acknowledgement
      stopReading(acknowledgement, tools)
      const changed = await tools.api[method](
        url<Partial<Contract>>`/companies/${companyId}/dsn_acknowledgements/health/${acknowledgementType}`,
      )
      // The answer may hold only some fields, so it is spread over the cached contract: { id: 501
      // } and a new name give both. Without a cached company or current contract the entry stays
      // as it is, rather than being built from a fragment.
      tools.cache.setQueryData<Partial<Company>>(getAdminedCompanyCacheKey(companyId), (company) =>
        company?.currentContract
          ? { ...company, currentContract: { ...company.currentContract, ...changed } }
          : company,
      )
      tools.dispatch(companyContractUpdateAction(changed))
      return changed
    },
    refresh: 'all',
  })

export const useCreateHealthDsnAcknowledgementMutation = forHealth('post')
export const useDeleteHealthDsnAcknowledgementMutation = forHealth('del')

/**
 * Unlike the one for health, this write puts its answer in neither the cache nor the store, and
 * leaves showing the change to the refresh.
 */
const forPrevoyance = (method: 'post' | 'del', waits?: true) =>
  mutation({
    ifLost: 'again',
    send(acknowledgement: Acknowledgement, tools) {
      const { companyId, acknowledgementType } = acknowledgement
      stopReading(acknowledgement, tools)
      return tools.api[method](
        url`/companies/${companyId}/dsn_acknowledgements/prevoyance/${acknowledgementType}`,
      )
    },
    refresh: 'all',
    waits,
  })

export const useCreatePrevoyanceDsnAcknowledgementMutation = forPrevoyance('post', true)
export const useDeletePrevoyanceDsnAcknowledgementMutation = forPrevoyance('del')
