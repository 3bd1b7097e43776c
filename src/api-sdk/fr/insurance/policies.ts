import {
  convertObjectKeysToSnakeCase,
  ifMissing,
  mutation,
  orElse,
  orFalse,
  orNull,
  query,
  url,
  wholeList,
  type Id,
} from '../../core'
import type { BilledEntity, CachesStatusFreshness } from '../enums/policies'
import { buildPolicyContractQueryKey, buildPolicyQueryKey } from '../keys'
import { contractPricesShape, contractShape, type Contract, type ReceivedPrices } from '../records/contract'
import { insuranceProfileShape } from '../records/insuranceProfile'
import {
  policyOptionContractShape,
  policyShape,
  type Policy,
  type PolicyOptionContract,
} from '../records/policy'
import type { User } from '../records/user'

/** Null without a policy. Refreshing the prefix "policy" doesn't reach it. */
export const useUserPolicyQuery = query((userId: Id) => ({
  key: [{ userId }, 'policy'],
  get: url<Pick<User, 'id' | 'insuranceProfile'>>`/users/${userId}`,
  expands: ['insurance_profile.current_policy.tp_card_coverages'],
  shape: { id: 'number', 'insuranceProfile?': insuranceProfileShape },
  pick: (user) => user.insuranceProfile?.currentPolicy,
  pickedShape: orNull(policyShape),
}))

export const usePolicyQuery = query((policyId: Id) => ({
  key: buildPolicyQueryKey(policyId),
  get: url<Policy>`/policies/${policyId}`,
  expands: ['tpCardCoverages'],
  shape: policyShape,
}))

export const usePolicyContractQuery = query((policyId: Id) => ({
  key: buildPolicyContractQueryKey(policyId),
  get: url<Contract & { currentPlanId: number }>`/policies/${policyId}/contract`,
  // Without its plan, the page of the cover would wait for ever.
  shape: { ...contractShape, currentPlanId: 'number' },
}))

export const usePolicyContractVersionToComeQuery = query((policyId: Id) => ({
  key: ['policyContractToCome', { policyId }],
  get: url`/policies/${policyId}/contract-version-to-come`,
}))

export interface PolicyOptionSettings {
  /** The first day on which the member may take an option. */
  availableFrom?: string | null
  hasOption: boolean
  policyOptionContract: PolicyOptionContract | null
  contract: {
    numberOfOptions: number
    bundleVersion: string
    billedEntity: BilledEntity
    /** Option 1 comes first. */
    options: { priceRules?: ReceivedPrices | null; isIsoleFamillePricing: boolean }[]
  }
}

export const usePolicyOptionSettingsQuery = query((policyId: Id) => ({
  key: [{ policyId }, 'policyOptionSettings'],
  get: url<PolicyOptionSettings>`/policies/${policyId}/option-settings`,
  shape: {
    'availableFrom?': 'string',
    hasOption: 'boolean',
    // Without an option, it may be there and empty.
    'policyOptionContract?': orElse(policyOptionContractShape, null),
    contract: {
      numberOfOptions: 'number',
      bundleVersion: 'string',
      billedEntity: 'string',
      options: ifMissing(
        wholeList({
          'priceRules?': orElse(contractPricesShape, null),
          isIsoleFamillePricing: orFalse,
        }),
        [],
      ),
    },
  },
}))

/** All that were asked for, whether or not their mandate is signed. */
export const optionContractsOf = (userId: Id | null) =>
  url<(PolicyOptionContract & { id: number })[]>`/users/${userId}/option_contracts`

export const usePolicyOptionContractsQuery = query((userId: Id) => ({
  key: ['policyOptionContracts', userId],
  get: optionContractsOf(userId),
  shape: [{ ...policyOptionContractShape, id: 'number' }],
  saved: false,
  own: { staleTime: 0 },
}))

export const usePolicyCachesStatusesQuery = query((policyId: Id) => ({
  key: ['policyCaches', 'statuses', { policyId }],
  get: url<Record<string, CachesStatusFreshness>>`/policies/${policyId}/get-caches-all-statuses`,
  shape: { '*': 'string' },
}))

export const useRebuildPolicyProfilesCachesMutation = mutation({
  ifLost: 'again',
  send: ({ policyId }: { policyId: Id }, { api }) => api.post(url`/policies/${policyId}/invalidate-caches`),
  refresh: 'all',
  waits: true,
})

/** Resolves to the new policy's id. A job has one: who asks again gets the same. */
export const useCreatePolicyMutation = mutation({
  ifLost: 'again',
  send: async (fields: { contractId: Id; insuranceProfileId: Id; employmentId: Id }, { api }) =>
    (await api.post(url<Policy>`/policies`, convertObjectKeysToSnakeCase(fields))).id,
  refresh: 'all',
  waits: true,
})

export const useUpdatePolicyMutation = mutation({
  ifLost: 'again',
  send: ({ policyId, ...fields }: { policyId: Id } & Partial<Policy>, { api }) =>
    api.patch(url<Policy>`/policies/${policyId}`, convertObjectKeysToSnakeCase(fields)),
  refresh: 'all',
  waits: true,
})

/** From then on the gate shows the tabs. */
export const useEmployeeCompletedOnboardingMutation = mutation({
  ifLost: 'again',
  send: ({ policyId }: { policyId: Id }, { api }) =>
    api.post(url`/policies/${policyId}/employee_completed_onboarding`),
  refresh: 'all',
  waits: true,
})
