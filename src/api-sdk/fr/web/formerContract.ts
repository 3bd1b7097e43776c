// A member's health contract with a former insurer: only members' web pages use it. A company's are in
// company/legacyContracts.ts.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id, type Tools } from '../../core'
import { LegacyContractType } from '../enums/contracts'
import { QueryKeyTag } from '../keys'
import type { LegacyContract } from '../records/contract'
import {
  individualLegacyHealthContractDeleteAction,
  individualLegacyHealthContractSyncAction,
} from '../store/memberResources'

const FORMER_CONTRACT = 'individualApi.useLegacyHealthContractQuery'

export const useLegacyHealthContractQuery = query((userId: Id) => ({
  key: [FORMER_CONTRACT, { userId }],
  get: url<{ legacyHealthContract?: LegacyContract | null }>`/users/${userId}`,
  expands: ['legacy_health_contract'],
  shape: {},
  pick: ({ legacyHealthContract }) => legacyHealthContract,
  saved: false,
}))

interface FormerTerms {
  userId: Id
  renewalDate: string
  startDate: string
  insuranceCompanyId: Id
  insuranceCompanyName: string
  contractReference: string
}

const toBody = (terms: FormerTerms) =>
  convertObjectKeysToSnakeCase({ ...terms, contractType: LegacyContractType.Health })

function keep(contract: LegacyContract, { dispatch }: Tools) {
  dispatch(individualLegacyHealthContractSyncAction(convertObjectKeysToSnakeCase(contract)))
  return contract.id
}

// The tag doesn't reach the contract's own key.
const refresh = () => [[QueryKeyTag.IndividualApi], [FORMER_CONTRACT]]

/** Resolves to the contract's id. */
export const useCreateLegacyContractMutation = mutation({
  send: async (terms: FormerTerms, tools) =>
    keep(await tools.api.post(url<LegacyContract>`/legacy_contracts`, toBody(terms)), tools),
  refresh,
  waits: true,
})

/** Resolves to the contract's id. */
export const useUpdateLegacyContractMutation = mutation({
  send: async ({ id, data }: { id: Id; data: FormerTerms }, tools) =>
    keep(await tools.api.patch(url<LegacyContract>`/legacy_contracts/${id}`, toBody(data)), tools),
  refresh,
  waits: true,
})

export const useDeleteLegacyContractMutation = mutation({
  async send(legacyContractId: Id, { api, dispatch }) {
    await api.del(url`/legacy_contracts/${legacyContractId}`)
    dispatch(individualLegacyHealthContractDeleteAction(legacyContractId))
  },
  refresh,
  waits: true,
})
