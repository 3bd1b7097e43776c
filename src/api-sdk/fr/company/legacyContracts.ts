// A company's contracts with its former insurers: only administrators' web pages use them.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id, type Tools } from '../../core'
import { LegacyContractType } from '../enums/contracts'
import { QueryKeyTag } from '../keys'
import type { LegacyContract } from '../records/contract'
import {
  companyLegacyHealthContractDeleteAction,
  companyLegacyHealthContractSyncAction,
  legacyPrevoyanceContractDeleteAction,
  legacyPrevoyanceContractSyncAction,
} from '../store/companyResources'

interface LegacyContracts {
  legacyHealthContract?: LegacyContract | null
  legacyPrevoyanceContract?: LegacyContract | null
}

const LEGACY_CONTRACTS = 'legacyContractForCompany'

export const useLegacyContractsQuery = query((companyId: Id) => ({
  key: [LEGACY_CONTRACTS, { companyId }],
  get: url<LegacyContracts>`/companies/${companyId}`,
  expands: ['legacy_health_contract', 'legacy_prevoyance_contract'],
  shape: {},
  pick: ({ legacyHealthContract, legacyPrevoyanceContract }) => ({
    health: legacyHealthContract,
    prevoyance: legacyPrevoyanceContract,
  }),
  rule: 'caller',
  saved: false,
}))

interface FormerTerms {
  startDate?: string | null
  insuranceCompanyId?: Id | null
  insuranceCompanyName?: string | null
  contractReference?: string | null
}

/** An empty text counts as not given. */
const toBody = (terms: FormerTerms) => ({
  start_date: terms.startDate || undefined,
  insurance_company_id: terms.insuranceCompanyId || undefined,
  insurance_company_name: terms.insuranceCompanyName || undefined,
  contract_reference: terms.contractReference || undefined,
})

function keep(contract: LegacyContract, { dispatch }: Tools) {
  const isPrevoyance = contract.contractType === LegacyContractType.Prevoyance
  const sync = isPrevoyance ? legacyPrevoyanceContractSyncAction : companyLegacyHealthContractSyncAction
  dispatch(sync(convertObjectKeysToSnakeCase(contract)))
  return contract.id
}

const refresh = () => [[QueryKeyTag.CompanyApi], [LEGACY_CONTRACTS]]

interface NewLegacyContract extends FormerTerms {
  companyId: Id
  contractType: LegacyContractType
  renewalDate: string
}

/** Resolves to the contract's id. */
export const useCreateLegacyContractMutation = mutation({
  async send({ companyId, contractType, renewalDate, ...terms }: NewLegacyContract, tools) {
    const contract = await tools.api.post(url<LegacyContract>`/legacy_contracts`, {
      company_id: companyId,
      contract_type: contractType,
      renewal_date: renewalDate,
      ...toBody(terms),
    })
    return keep(contract, tools)
  },
  refresh,
})

interface ChangedLegacyContract extends FormerTerms {
  id: Id
  companyId: Id
  renewalDate?: string | null
}

/** Resolves to the contract's id. */
export const useUpdateLegacyContractMutation = mutation({
  async send({ id, companyId, renewalDate, ...terms }: ChangedLegacyContract, tools) {
    const contract = await tools.api.patch(url<LegacyContract>`/legacy_contracts/${id}`, {
      company_id: companyId,
      renewal_date: renewalDate || undefined,
      ...toBody(terms),
    })
    return keep(contract, tools)
  },
  refresh,
  waits: true,
})

export const useDeleteLegacyContractMutation = mutation({
  async send(
    { legacyContractId, contractType }: { legacyContractId: Id; contractType: LegacyContractType },
    { api, dispatch },
  ) {
    await api.del(url`/legacy_contracts/${legacyContractId}`)
    const isPrevoyance = contractType === LegacyContractType.Prevoyance
    const remove = isPrevoyance
      ? legacyPrevoyanceContractDeleteAction
      : companyLegacyHealthContractDeleteAction
    dispatch(remove(legacyContractId))
  },
  refresh,
})
