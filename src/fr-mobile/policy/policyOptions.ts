import { addDays } from 'date-fns/addDays'
import type { Id } from '@/api-sdk/core'
import {
  usePolicyOptionSettingsQuery,
  useUserPolicyQuery,
  type PolicyOptionSettings,
} from '@/api-sdk/fr/insurance/policies'
import { readPrices } from '@/api-sdk/fr/records/contract'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy, PolicyOptionContract } from '@/api-sdk/fr/records/policy'
import {
  addMonths,
  createDate,
  formatDate,
  getFirstDayOfMonth,
  hasStarted,
  parseDate,
  readToday,
} from '@/foundation/dates'
import { getCoverPeriod, isLeavingPolicy } from './coverPeriod'
import { isPrimary } from './enrollment'
import { policyIsAni } from './policyRules'

type MaybePolicy = Pick<Policy, 'startDate'> | null | undefined
type Settings = PolicyOptionSettings | null | undefined

/** On a policy that has yet to start, only an option that starts with it counts. */
export function isPolicyWithOption(policy: MaybePolicy, settings: Settings) {
  const policyStart = policy?.startDate?.slice(0, 10)
  const option = settings && getHeldOption(settings)
  if (!policyStart || !option) return false
  const { firstDay, state } = getCoverPeriod(option)
  return policyStart <= readToday() ? state === 'running' : firstDay === policyStart
}

const subscribed = (settings: Settings) => settings?.policyOptionContract?.optionNumber

export const getPolicyOptionContractOptionNumber = (policy: MaybePolicy, settings: Settings) =>
  isPolicyWithOption(policy, settings) ? (subscribed(settings) ?? null) : null

const optionOf = (settings: Settings, optionNumber?: number | null) =>
  settings?.contract?.options?.[(optionNumber || 1) - 1]

export const getGivenOptionPriceRules = (settings: Settings, optionNumber?: number | null) =>
  readPrices(optionOf(settings, optionNumber)?.priceRules)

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

/** The option whose mandate is signed. It may not have begun. */
export const getHeldOption = ({ hasOption, policyOptionContract }: PolicyOptionSettings) =>
  hasOption ? policyOptionContract : null

/** What is to come for an option, and when. */
export function getOptionNews(option: PolicyOptionContract, policy: Policy) {
  const { startDate, endDate, upgrade } = option
  const { lastDay, state } = getCoverPeriod(policy, option)
  // The end of the cover can't be taken back, and may come before the option's own, or before what was chosen begins.
  const isTooLate = (day: string) => lastDay !== undefined && lastDay < day
  const news = isLeavingPolicy(policy, option) ? 'ends' : 'endsWithCover'
  if (endDate || (upgrade && isTooLate(upgrade.startDate))) return { news, on: lastDay } as const
  if (upgrade) return { news: 'upgrades', on: upgrade.startDate } as const
  if (hasStarted(startDate, readToday()))
    // The next cover begins without it.
    return policy.endDate && state === 'running' ? ({ news, on: lastDay } as const) : undefined
  return isTooLate(startDate)
    ? ({ news: 'neverStarts', on: lastDay } as const)
    : ({ news: 'starts', on: startDate } as const)
}

const toDay = (date: Date) => formatDate(date, 'yyyy-mm-dd')

/** The last day, from `day` on, for which the option costs what it does then. Nothing if no change is known. */
export function getLastDayOfOptionPrice(policy: Policy, settings: Settings, day: string) {
  const option = settings && getHeldOption(settings)
  const coming = option && getOptionNews(option, policy)
  // After the cover, nobody pays for anything.
  if (!coming?.on || coming.news === 'endsWithCover') return undefined
  const isStart = coming.news === 'starts' || coming.news === 'upgrades'
  const lastDay = isStart ? toDay(addDays(parseDate(coming.on), -1)) : coming.on
  return lastDay >= day ? lastDay : undefined
}

/** An option begins on the first of a month, or together with the policy. */
export function getOptionStart(policy: MaybePolicy, settings: Settings) {
  const earliest = getPolicyOptionContractStartDate(policy, settings)
  const day = toDay(earliest)
  const isFirstToCome = day.endsWith('-01') && !hasStarted(day, readToday())
  const canBegin = isFirstToCome || day === policy?.startDate?.slice(0, 10)
  return canBegin ? day : toDay(getFirstDayOfMonth(addMonths(earliest, 1)))
}

type Member = Pick<InsuranceProfile, 'currentEnrollmentType' | 'lastEnrollmentType'>
type OptionPolicy = Pick<Policy, 'startDate' | 'aniStartOn'> & Partial<Pick<Policy, 'endDate' | 'isEnded'>>

/** A new option, or a higher one, needs a cover that still runs on its first day, and not in portability. */
export function canTakeOption(policy: OptionPolicy | null | undefined, settings: Settings) {
  const { lastDay, state } = getCoverPeriod(policy)
  const start = getOptionStart(policy, settings)
  return state !== 'over' && !(lastDay && lastDay < start) && !policyIsAni(policy, start)
}

/** The day to come from which somebody without an option can choose one. Nothing if it has passed, or isn't known. */
export const getFirstDayOfOffer = (policy: OptionPolicy, settings: PolicyOptionSettings) =>
  settings.availableFrom &&
  !settings.hasOption &&
  !hasStarted(settings.availableFrom, readToday()) &&
  canTakeOption(policy, settings)
    ? settings.availableFrom
    : undefined

/** Whether the member may take an option or, if `canUpgrade` is on, a higher one. Relatives and former employees can't. */
export function isOptionFlowEnabled(
  member: Member | null | undefined,
  policy: OptionPolicy | null | undefined,
  settings: Settings,
  canUpgrade = false,
  today = readToday(),
) {
  if (!member || !isPrimary(member) || !settings || !canTakeOption(policy, settings)) return false
  if (settings.hasOption) {
    const optionNumber = settings.policyOptionContract?.upgrade?.optionNumber ?? subscribed(settings)
    return canUpgrade && (optionNumber || Infinity) < settings.contract.numberOfOptions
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
