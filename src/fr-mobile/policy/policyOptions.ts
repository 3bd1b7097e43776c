import type { Id } from '@/api-sdk/core'
import {
  usePolicyOptionSettingsQuery,
  useUserPolicyQuery,
  type PolicyOptionSettings,
} from '@/api-sdk/fr/insurance/policies'
import type { Policy } from '@/api-sdk/fr/records/policy'

type MaybePolicy = Pick<Policy, 'startDate'> | null | undefined
type Settings = PolicyOptionSettings | null | undefined

/** On a policy that has yet to start, only an option that starts with it counts. */
export function isPolicyWithOption(policy: MaybePolicy, settings: Settings) {
  const policyStart = policy?.startDate?.slice(0, 10)
  const optionStart = settings?.policyOptionContract?.startDate?.slice(0, 10)
  if (!policyStart || !optionStart) return false
  const today = new Date().toISOString().slice(0, 10)
  return policyStart <= today ? optionStart <= today : optionStart === policyStart
}

const subscribed = (settings: Settings) => settings?.policyOptionContract?.optionNumber

export const getPolicyOptionContractOptionNumber = (policy: MaybePolicy, settings: Settings) =>
  isPolicyWithOption(policy, settings) ? (subscribed(settings) ?? null) : null

const optionOf = (settings: Settings, optionNumber?: number | null) =>
  settings?.contract?.options?.[(optionNumber || 1) - 1]

export const getGivenOptionPriceRules = (settings: Settings, optionNumber?: number | null) =>
  optionOf(settings, optionNumber)?.priceRules

export const getGivenOptionIsIsoleFamillePricing = (settings: Settings, optionNumber?: number | null) =>
  optionOf(settings, optionNumber)?.isIsoleFamillePricing ?? false

export const getPolicyOptionContractPriceRules = (settings: Settings) =>
  getGivenOptionPriceRules(settings, subscribed(settings))

export const getPolicyOptionContractIsIsoleFamillePricing = (settings: Settings) =>
  getGivenOptionIsIsoleFamillePricing(settings, subscribed(settings))

export function useHealthPlanPolicy(userId: Id | null | undefined) {
  const policy = useUserPolicyQuery(userId)
  const settings = usePolicyOptionSettingsQuery(policy.data?.id)
  const numberOfOptions = settings.data?.contract.numberOfOptions
  return {
    policy: policy.data,
    policyOptionSettings: settings.data,
    isPolicyLoaded: policy.data !== undefined,
    isLoadedPolicyOptionSettings: settings.data !== undefined,
    healthPlanOption: getPolicyOptionContractOptionNumber(policy.data, settings.data),
    numberOfOptions,
    canSubscribeToMultipleOptions: numberOfOptions ? numberOfOptions > 1 : undefined,
    /** For a screen that shows their failure and asks again. */
    queries: [policy, settings],
  }
}
