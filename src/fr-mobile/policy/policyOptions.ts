import type { Id } from '@/api-sdk/core'
import {
  usePolicyOptionSettingsQuery,
  useUserPolicyQuery,
  type PolicyOptionSettings,
} from '@/api-sdk/fr/insurance/policies'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { createDate, hasStarted, readToday } from '@/foundation/dates'
import { isPrimary } from './enrollment'
import { policyIsAni } from './policyRules'

type MaybePolicy = Pick<Policy, 'startDate'> | null | undefined
type Settings = PolicyOptionSettings | null | undefined

/** On a policy that has yet to start, only an option that starts with it counts. */
export function isPolicyWithOption(policy: MaybePolicy, settings: Settings) {
  const policyStart = policy?.startDate?.slice(0, 10)
  const optionStart = settings?.policyOptionContract?.startDate?.slice(0, 10)
  if (!policyStart || !optionStart) return false
  const today = readToday()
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

/** The first moment from which an option can count. */
export function getPolicyOptionContractStartDate(policy: MaybePolicy, settings: Settings) {
  const bounds = [policy?.startDate, settings?.availableFrom].flatMap((day) => (day ? [createDate(day)] : []))
  return bounds.reduce((latest, bound) => (bound > latest ? bound : latest), createDate(readToday()))
}

type Member = Pick<InsuranceProfile, 'currentEnrollmentType' | 'lastEnrollmentType'>

/** Whether the member may take an option or, if `canUpgrade` is on, a higher one. Relatives and former employees can't. */
export function isOptionFlowEnabled(
  member: Member | null | undefined,
  policy: Pick<Policy, 'startDate' | 'aniStartOn'> | null | undefined,
  settings: Settings,
  canUpgrade = false,
  today = readToday(),
) {
  if (!member || !isPrimary(member) || !settings || policyIsAni(policy, today)) return false
  if (settings.hasOption) {
    return canUpgrade && (subscribed(settings) || Infinity) < settings.contract.numberOfOptions
  }
  const { availableFrom } = settings
  const isOffered = !!availableFrom && hasStarted(availableFrom, today)
  return isOffered || (!!policy?.startDate && !hasStarted(policy.startDate, today))
}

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
