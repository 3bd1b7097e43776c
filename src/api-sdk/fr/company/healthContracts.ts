// A company's health contract: only administrators' web pages read, make and change it.
import { convertObjectKeysToSnakeCase, isSameId, mutation, query, url, type Id, type Tools } from '../../core'
import { shaped } from '../../core/shape'
import { createHealthContract } from '../createHealthContract'
import { QueryKeyTag } from '../keys'
import type { Contract, Plan } from '../records/contract'
import { companyContractSyncAction, companyHealthPlanSyncAction } from '../store/companyResources'
import { keepCopy } from '../store/keepCopy'
import {
  ADMINED_COMPANIES_KEY,
  adminedCompany,
  useAdminedCompanyQueries,
  useAdminedCompanyQuery,
  type AdminedCompany,
} from './adminedCompanies'

/**
 * Defined once, outside the hooks, so its identity stays the same and React Query needn't select
 * again on each render.
 */
const contractOf = (company: AdminedCompany) => company.currentContract

/**
 * Makes no request for the contract alone: it is a part of the administered company, whose entry
 * it reads.
 */
export const useHealthContractQuery = (companyId: Id | null | undefined) =>
  useAdminedCompanyQuery(companyId, { select: contractOf })

export const useHealthContractQueries = (companyIds?: readonly Id[]) =>
  useAdminedCompanyQueries(companyIds, { select: contractOf })

export const useHealthContractAmendmentsQuery = query((contractId: Id) => ({
  key: ['companyApi.useHealthContractAmendmentsQuery', { contractId }],
  get: url`/contracts/${contractId}/amendments`,
}))

/**
 * The key starts with `QueryKeyTag.CompanyApi`, so `refresh` below reaches these entries even
 * where they never turn stale by age.
 */
export const useHealthContractDiscountsQuery = query((contractId: Id) => ({
  key: [QueryKeyTag.CompanyApi, { contractId }, 'healthDiscounts'],
  get: url`/contracts/${contractId}/discounts`,
}))

/** They share the entries above, but don't turn stale by age. */
export const useHealthContractDiscountsQueries = (contractIds?: readonly Id[]) =>
  useHealthContractDiscountsQuery.many(contractIds, { staleTime: Infinity })

/** Whether the company's payroll declarations arrive. */
export const useHealthDsnStatusQuery = query((contractId: Id) => ({
  key: [QueryKeyTag.CompanyApi, 'healthDsnStatus', contractId],
  get: url`/contracts/${contractId}/dsn_status`,
  own: { staleTime: Infinity, retry: false },
}))

/** The sheets that tell a payroll program how to declare the contract. */
export const useHealthFicheDeParametragePerYearQuery = query((contractId: Id) => ({
  key: [{ contractId }, 'healthFichesDeParametrage'],
  get: url`/contracts/${contractId}/fiches_de_parametrage_per_year`,
}))

/**
 * A creation needs all of them, while an update takes any part. In an update, an absent `planId`
 * and a null one differ: only the absent one leaves the stored plan alone.
 */
interface ContractTerms {
  startDate: string
  companyId: Id
  planId: Id | null
  /** The employer's share, in percent. */
  participation: number
  coverPartner: boolean
  coverChildren: boolean
}

/**
 * Answers come with camel-case keys, but the store's actions are given snake-case ones, hence the
 * conversion back.
 */
function keepContract(contract: Contract, { dispatch }: Tools) {
  dispatch(companyContractSyncAction(convertObjectKeysToSnakeCase(contract)))
}

/**
 * Loads the plan named in the server's answer, not the one in the request, so the stored plan fits
 * the stored contract.
 */
async function keepPlan({ currentPlanId }: Contract, { api, dispatch }: Tools) {
  const plan = await api.get(url<Plan>`/plans/${currentPlanId}`)
  dispatch(companyHealthPlanSyncAction(convertObjectKeysToSnakeCase(plan)))
}

/**
 * The second key is needed because the contract itself is read from the administered companies.
 */
const refresh = () => [[QueryKeyTag.CompanyApi], ADMINED_COMPANIES_KEY]

/** Resolves to the contract's id. */
export const useCreateHealthContractMutation = mutation({
  ifLost: 'settled',
  send: ({ data }: { data: ContractTerms }, tools) =>
    createHealthContract(data, tools, {
      // Asks the server and not the cache. The participation has to be a number because `hasTerms`
      // compares strictly: the text `"50"` would never equal 50.
      readContract: async ({ api, userId }) =>
        shaped((await api.get(adminedCompany(userId, data.companyId))).currentContract, {
          'currentParticipation?': 'number',
        }),
      // All five terms must agree. With the same dates, plan and cover, 50 percent against 60 is
      // still another contract. The company needs no comparison, as `readContract` reads from that
      // very company.
      hasTerms: (contract) =>
        contract.startDate === data.startDate &&
        isSameId(contract.currentPlanId, data.planId) &&
        contract.currentParticipation === data.participation &&
        contract.currentCoverPartner === data.coverPartner &&
        contract.currentCoverChildren === data.coverChildren,
      keepContract,
      keepPlan,
    }),
  refresh,
  waits: true,
})

/** Only the terms that are given change. Resolves to the contract's id. */
export const useUpdateHealthContractMutation = mutation({
  ifLost: 'again',
  async send({ contractId, data }: { contractId: Id; data: Partial<ContractTerms> }, tools) {
    const path = url<Contract>`/contracts/${contractId}`
    const contract = await tools.api.patch(path, convertObjectKeysToSnakeCase(data))
    keepContract(contract, tools)
    // Tests for undefined, not for a falsy value, so a null plan also counts as a change. Other
    // updates skip the extra request for the plan.
    if (data.planId !== undefined) await keepCopy(keepPlan(contract, tools))
    return contract.id
  },
  refresh,
  waits: true,
})
