import { mutation, url, type Id } from '../../core'
import type { LegacyContractType } from '../enums/contracts'
import { QueryKeyTag } from '../keys'
import type { LegacyContract } from '../records/contract'

interface NewLegacyContract {
  companyId: Id
  contractType: LegacyContractType
  renewalDate: string
  startDate?: string | null
  insuranceCompanyId?: Id | null
  insuranceCompanyName?: string | null
  contractReference?: string | null
}

/** Resolves to the contract's id. */
export const useCreateLegacyContractMutation = mutation({
  async send(contract: NewLegacyContract, { api }) {
    const { id } = await api.post(url<LegacyContract>`/legacy_contracts`, {
      company_id: contract.companyId,
      contract_type: contract.contractType,
      renewal_date: contract.renewalDate,
      start_date: contract.startDate || undefined,
      insurance_company_id: contract.insuranceCompanyId || undefined,
      insurance_company_name: contract.insuranceCompanyName || undefined,
      contract_reference: contract.contractReference || undefined,
    })
    return id
  },
  refresh: () => [[QueryKeyTag.CompanyApi]],
})
