// A member's health contract with a former insurer: only members' web pages use it. A company's are in
// company/legacyContracts.ts.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id, type Tools } from '../../core'
import { deleteOnce } from '../../core/deleteOnce'
import { sendOrFind } from '../../core/sendAndCheck'
import { LegacyContractType } from '../enums/contracts'
import { QueryKeyTag } from '../keys'
import type { LegacyContract } from '../records/contract'
import {
  individualLegacyHealthContractDeleteAction,
  individualLegacyHealthContractSyncAction,
} from '../store/memberResources'

const FORMER_CONTRACT = 'individualApi.useLegacyHealthContractQuery'

const holderOf = (userId: Id) => url<{ legacyHealthContract?: LegacyContract | null }>`/users/${userId}`

export const useLegacyHealthContractQuery = query((userId: Id) => ({
  key: [FORMER_CONTRACT, { userId }],
  get: holderOf(userId),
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

const change = (id: Id, terms: FormerTerms, { api }: Tools) =>
  api.patch(url<LegacyContract>`/legacy_contracts/${id}`, toBody(terms))

function keep(contract: LegacyContract, { dispatch }: Tools) {
  dispatch(individualLegacyHealthContractSyncAction(convertObjectKeysToSnakeCase(contract)))
  return contract.id
}

// The tag doesn't reach the contract's own key.
const refresh = () => [[QueryKeyTag.IndividualApi], [FORMER_CONTRACT]]

/** Resolves to the contract's id. */
export const useCreateLegacyContractMutation = mutation({
  ifLost: 'settled',
  async send(terms: FormerTerms, tools) {
    const contract = await sendOrFind(
      () => tools.api.post(url<LegacyContract>`/legacy_contracts`, toBody(terms)),
      async () => {
        const held = await tools.api.get(holderOf(terms.userId), ['legacy_health_contract'])
        const stored = held.legacyHealthContract
        const isIt =
          stored?.contractReference === terms.contractReference && stored.renewalDate === terms.renewalDate
        // An earlier try may have made it, and the terms have been corrected since.
        return isIt ? change(stored.id, terms, tools) : undefined
      },
    )
    return keep(contract, tools)
  },
  refresh,
  waits: true,
})

/** Resolves to the contract's id. */
export const useUpdateLegacyContractMutation = mutation({
  ifLost: 'again',
  send: async ({ id, data }: { id: Id; data: FormerTerms }, tools) =>
    keep(await change(id, data, tools), tools),
  refresh,
  waits: true,
})

export const useDeleteLegacyContractMutation = mutation({
  ifLost: 'settled',
  async send(legacyContractId: Id, tools) {
    await deleteOnce(tools, url`/legacy_contracts/${legacyContractId}`)
    tools.dispatch(individualLegacyHealthContractDeleteAction(legacyContractId))
  },
  refresh,
  waits: true,
})
