// What an administrator runs (companies, and accounts that group them), and what it costs: for their web pages.
import { query, search, url, type Id } from '../../core'

export const useUserAdminedEntitiesQuery = query((userId: Id) => ({
  key: [{ userId }, 'userAdminedEntities'],
  get: url`/users/${userId}/admined_entities`,
}))

export const useAdminedContractsQuery = query((companyId: Id) => ({
  key: [{ companyId }, 'adminedContracts'],
  get: url`/companies/${companyId}/health_and_prevoyance_contracts_for_admin_dashboard`,
}))
/** One result for each company, in order. */
export const useAdminedContractsQueries = useAdminedContractsQuery.many

export const useCompanyDetailedCostsQuery = query((companyId: Id) => ({
  key: [{ companyId }, 'companyDetailedCosts'],
  get: url`/companies/${companyId}/company_detailed_costs`,
}))

type CompanyIds = readonly (Id | null | undefined)[] | undefined

export const useAdminedEntitiesPrevoyanceSummaryQuery = query((userId: Id, companyIds: CompanyIds) => ({
  key: ['adminedEntities', userId, 'prevoyanceSummary', companyIds],
  get: search(url`/admined_entities/${userId}/prevoyance_summary`, { company_ids: companyIds?.join(',') }),
  ready: Boolean(companyIds?.length),
}))

export const useAdminedEntitiesContractualStatusQuery = query((userId: Id, companyIds: CompanyIds) => ({
  key: ['adminedEntities', { userId }, 'contractualStatus', companyIds],
  get: search(url`/admined_entities/${userId}/contractual_status`, { company_ids: companyIds?.join(',') }),
  ready: Boolean(companyIds?.some(Boolean)),
}))
