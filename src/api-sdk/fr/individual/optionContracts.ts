import { convertObjectKeysToSnakeCase, mutation, url, type Id } from '../../core'
import { usePolicyOptionSettingsQuery, type PolicyOptionSettings } from '../insurance/policies'

/** Days are "yyyy-mm-dd". */
export interface NewOptionContract {
  policyId: Id
  startDate: string
  optionNumber: number
}

/** Resolves to the new contract's id. The option counts once its mandate is signed. */
export const useCreatePolicyOptionContractMutation = mutation({
  async send(fields: NewOptionContract, { api }) {
    const path = url<{ id: number }>`/policy_option_contracts`
    return (await api.post(path, convertObjectKeysToSnakeCase(fields))).id
  },
  refresh: 'all',
})

interface OptionContractChange {
  id: Id
  startDate?: string
  /** Its last day. */
  endDate?: string
  /** For an option that hasn't begun. */
  isCancelled?: boolean
  /** Takes the end back. */
  isResumed?: boolean
  force?: boolean
}

export const useUpdatePolicyOptionContractMutation = mutation({
  send: ({ id, ...change }: OptionContractChange, { api }) =>
    api.patch(url`/policy_option_contracts/${id}`, convertObjectKeysToSnakeCase(change)),
  refresh: 'all',
  waits: true,
})

interface Upgrade {
  id: Id
  policyId: Id
  /** The first day of the higher option. */
  transferDate: string
  optionNumber: number
}

export const useUpgradePolicyOptionLevelMutation = mutation({
  async send({ id, policyId, ...upgrade }: Upgrade, { api, cache }) {
    const path = url`/policy_option_contracts/${id}/upgrade_option`
    await api.post(path, convertObjectKeysToSnakeCase(upgrade))
    // The refresh may fail, and what was chosen must not be offered again.
    const { optionNumber, transferDate: startDate } = upgrade
    cache.setQueryData(
      usePolicyOptionSettingsQuery.getKey(policyId),
      (known: PolicyOptionSettings | undefined) =>
        known?.policyOptionContract
          ? {
              ...known,
              policyOptionContract: { ...known.policyOptionContract, upgrade: { optionNumber, startDate } },
            }
          : known,
    )
  },
  refresh: 'all',
  waits: true,
})
