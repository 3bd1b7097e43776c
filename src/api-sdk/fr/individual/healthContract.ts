import { convertObjectKeysToSnakeCase, mutation, orNull, query, url, type Id } from '../../core'
import { sendOrFind } from '../../core/sendAndCheck'
import type { ContractTerminationType } from '../enums/contracts'
import { contractShape, type Contract } from '../records/contract'
import { individualContractSyncAction } from '../store/resources'

/** The contract that the member has taken out alone. Null for whoever is covered through a company. */
export const useHealthContractQuery = query((userId: Id) => ({
  key: ['individualApi.useHealthContractQuery', { userId }],
  get: url<{ id: number; currentContract?: Contract | null }>`/users/${userId}`,
  expands: ['current_contract'],
  shape: { id: 'number', 'currentContract?': contractShape },
  pick: (user) => user.currentContract ?? null,
  pickedShape: orNull(contractShape),
}))

export interface ContractTermination {
  id: Id
  contractTerminationType: ContractTerminationType
  /** In the member's own words. */
  contractTerminationDetails: string | null
}

/** Resolves to the contract's id. The policy and the member's states get their last day too. */
export const useUpdateHealthContractWithTerminationMutation = mutation({
  ifLost: 'settled',
  async send({ id, ...reason }: ContractTermination, { api, dispatch }) {
    const path = url<Contract>`/contracts/${id}/terminate_individual`
    const contract = await sendOrFind(
      () => api.post(path, convertObjectKeysToSnakeCase(reason)),
      async () => {
        const now = await api.get(url<Contract>`/contracts/${id}`)
        return now.endDate ? now : undefined
      },
    )
    dispatch(individualContractSyncAction(convertObjectKeysToSnakeCase(contract)))
    return contract.id
  },
  refresh: 'all',
  waits: true,
})
