import { POLICY_STATUS } from '@/api-sdk/fr/enums/policies'
import type { PolicyOptionSettings } from '@/api-sdk/fr/insurance/policies'
import type { InsuranceProfile } from '@/api-sdk/fr/records/insuranceProfile'
import type { Policy, PolicyOptionContract } from '@/api-sdk/fr/records/policy'
import { formatDate, getLastDayOfMonth, hasStarted, readToday } from '@/foundation/dates'
import { isPrimary } from '../../policy/enrollment'
import type { Payers } from '../../policy/payers'
import {
  canTakeOption,
  getFirstDayOfOffer,
  getGivenOptionPriceRules,
  getHeldOption,
  isOptionFlowEnabled,
} from '../../policy/policyOptions'
import { getPolicyStatus } from '../../policy/policyRules'

/** What the server says of a member's options. */
export interface OptionOffer {
  member: Pick<InsuranceProfile, 'currentEnrollmentType' | 'lastEnrollmentType'>
  policy: Policy
  settings: PolicyOptionSettings
  payers: Payers
  /** The member has signed for an option that the server doesn't tell of yet. */
  isAwaited?: boolean
}

/** Not a number where the server doesn't tell it: then no price is higher, and none is lower. */
const priceOf = (settings: PolicyOptionSettings, optionNumber: number) =>
  getGivenOptionPriceRules(settings, optionNumber)?.primaryPrice ?? NaN

/** What choosing this option would mean. Nothing for one that the member can't have. */
export function getChoice({ member, policy, settings, isAwaited }: OptionOffer, optionNumber: number) {
  if (!settings.contract.options[optionNumber - 1] || !isPrimary(member)) return undefined
  const held = getHeldOption(settings)
  if (held?.optionNumber === optionNumber || held?.upgrade?.optionNumber === optionNumber) return 'held'
  const price = priceOf(settings, optionNumber)
  // Nobody signs for a price that they can't read.
  if (isAwaited || Number.isNaN(price) || !canTakeOption(policy, settings)) return undefined
  if (!held) return isOptionFlowEnabled(member, policy, settings) ? 'subscribe' : undefined
  return price > priceOf(settings, held.optionNumber) ? 'upgrade' : undefined
}

/**
 * Whether the member pays for an option below which there is another. That one can be chosen only once theirs has ended, and
 * then begins a month later.
 */
export function hasLowerOption({ policy, settings }: OptionOffer) {
  const held = getHeldOption(settings)
  if (!held || !getLastDay(held) || !canTakeOption(policy, settings)) return false
  const price = priceOf(settings, (held.upgrade ?? held).optionNumber)
  return settings.contract.options.some((_, index) => priceOf(settings, index + 1) < price)
}

/** What the table compares: the options, behind the base cover (null) of a member who has none. */
export function getComparedLevels(offer: OptionOffer): (number | null)[] {
  const numbers = offer.settings.contract.options.map((_, index) => index + 1)
  const options = numbers.filter((number) => getChoice(offer, number))
  return getHeldOption(offer.settings) || !options.length ? options : [null, ...options]
}

/** Why there is nothing to choose. */
export function getObstacle({ member, policy, settings, isAwaited }: OptionOffer) {
  if (!settings.contract.options.length) return 'noOption'
  if (isAwaited) return 'awaited'
  if (!isPrimary(member)) return 'notHolder'
  if (getPolicyStatus(policy) === POLICY_STATUS.activeWithAni) return 'portability'
  return getFirstDayOfOffer(policy, settings) ? 'notYet' : 'notNow'
}

/** The last day of an option that is ended today. Nothing when it hasn't begun: it never will. */
export const getLastDay = ({ startDate }: PolicyOptionContract) =>
  hasStarted(startDate, readToday()) ? formatDate(getLastDayOfMonth(readToday()), 'yyyy-mm-dd') : undefined
