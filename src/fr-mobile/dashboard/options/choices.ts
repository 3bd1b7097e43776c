import type { PolicyOptionSettings } from '@/api-sdk/fr/insurance/policies'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy, PolicyOptionContract } from '@/api-sdk/fr/records/policy'
import {
  addMonths,
  formatDate,
  getFirstDayOfMonth,
  getLastDayOfMonth,
  hasStarted,
  readToday,
} from '@/foundation/dates'
import { isPrimary } from '../../policy/enrollment'
import {
  getGivenOptionPriceRules,
  getPolicyOptionContractStartDate,
  isOptionFlowEnabled,
} from '../../policy/policyOptions'
import { policyIsAni } from '../../policy/policyRules'

/** What the server says of a member's options. */
export interface OptionOffer {
  member: Pick<InsuranceProfile, 'currentEnrollmentType' | 'lastEnrollmentType'>
  policy: Policy
  settings: PolicyOptionSettings
  /** The member has signed for an option that the server doesn't tell of yet. */
  isAwaited?: boolean
}

const toDay = (date: Date) => formatDate(date, 'yyyy-mm-dd')

/** The option whose mandate is signed. It may not have begun. */
export const getHeldOption = ({ hasOption, policyOptionContract }: PolicyOptionSettings) =>
  hasOption ? policyOptionContract : null

/** What choosing this option would mean. Nothing for one that the member can't have. */
export function getChoice({ member, policy, settings, isAwaited }: OptionOffer, optionNumber: number) {
  if (!settings.contract.options[optionNumber - 1] || !isPrimary(member)) return undefined
  const held = getHeldOption(settings)
  if (held?.optionNumber === optionNumber || held?.upgrade?.optionNumber === optionNumber) return 'held'
  if (isAwaited || policy.isEnded || policyIsAni(policy)) return undefined
  if (!held) return isOptionFlowEnabled(member, policy, settings) ? 'subscribe' : undefined
  const priceOf = (number: number) => getGivenOptionPriceRules(settings, number)?.primaryPrice ?? 0
  return priceOf(optionNumber) > priceOf(held.optionNumber) ? 'upgrade' : undefined
}

/** What the table compares: the options, behind the base cover (null) of a member who has none. */
export function getComparedLevels(offer: OptionOffer): (number | null)[] {
  const numbers = offer.settings.contract.options.map((_, index) => index + 1)
  const options = numbers.filter((number) => getChoice(offer, number))
  return getHeldOption(offer.settings) || !options.length ? options : [null, ...options]
}

/** Why there is nothing to choose. */
export function getObstacle({ member, settings, isAwaited }: OptionOffer) {
  if (!settings.contract.options.length) return 'noOption'
  if (isAwaited) return 'awaited'
  return isPrimary(member) ? 'notNow' : 'notHolder'
}

/** An option begins on the first of a month, or together with the policy. */
export function getOptionStart({ policy, settings }: Pick<OptionOffer, 'policy' | 'settings'>) {
  const earliest = getPolicyOptionContractStartDate(policy, settings)
  const day = toDay(earliest)
  const isFirstToCome = day.endsWith('-01') && !hasStarted(day, readToday())
  const canBegin = isFirstToCome || day === policy.startDate?.slice(0, 10)
  return canBegin ? day : toDay(getFirstDayOfMonth(addMonths(earliest, 1)))
}

/** The last day of an option that is ended today. Nothing when it hasn't begun: it never will. */
export const getLastDay = ({ startDate }: PolicyOptionContract) =>
  hasStarted(startDate, readToday()) ? toDay(getLastDayOfMonth(readToday())) : undefined

/** What is to come for an option, and when. */
export function getOptionNews({ startDate, endDate, upgrade }: PolicyOptionContract) {
  if (endDate) return { news: 'ends', on: endDate } as const
  if (upgrade) return { news: 'upgrades', on: upgrade.startDate } as const
  return hasStarted(startDate, readToday()) ? undefined : ({ news: 'starts', on: startDate } as const)
}
