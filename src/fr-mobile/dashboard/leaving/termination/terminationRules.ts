import { addDays } from 'date-fns/addDays'
import { CONTRACT_TERMINATION_TYPE, type ContractTerminationType } from '@/api-sdk/fr/enums/contracts'
import type { Contract } from '@/api-sdk/fr/records/contract'
import type { IndexedUserStates } from '@/api-sdk/fr/insurance/userStateRules'
import type { User, UserState } from '@/api-sdk/fr/records/user'
import { addYears, parseDate, readToday } from '@/foundation/dates'
import type { FrT } from '../../../typed'

/** A contract binds its holder for the first year. */
export const canBeEnded = ({ startDate }: Pick<Contract, 'startDate'>) =>
  addYears(parseDate(startDate), 1) <= parseDate(readToday())

/** The member's job whose cover runs or is to come. In portability, nobody pays for it. */
export const findJob = ({ byStatusAndType: { active, future } }: IndexedUserStates) =>
  [active, future].flatMap(({ employee, invited }) => [...employee, ...invited]).find(({ isAni }) => !isAni)

type Period = Partial<Pick<UserState, 'startDate' | 'endDate'>>

/** What is wrong between the end of an own contract and the first day of a company's cover. */
export function troubleBetween({ endDate }: Period, { startDate }: Period, today = readToday()) {
  if (!endDate) return 'noEnd'
  if (!startDate || endDate < today) return undefined
  if (endDate >= startDate) return 'paidTwice'
  return addDays(parseDate(endDate), 1) < parseDate(startDate) ? 'gap' : undefined
}

/** The two reasons that only the insurer gives are left out. */
const OFFERED = [
  CONTRACT_TERMINATION_TYPE.individual_covered_by_company,
  CONTRACT_TERMINATION_TYPE.individual_covered_by_partner,
  CONTRACT_TERMINATION_TYPE.kivo_too_expensive,
  CONTRACT_TERMINATION_TYPE.unable_to_pay_anymore,
  CONTRACT_TERMINATION_TYPE.wants_better_coverage,
  CONTRACT_TERMINATION_TYPE.individual_ended_activity,
  CONTRACT_TERMINATION_TYPE.individual_left_country,
  CONTRACT_TERMINATION_TYPE.disappointed_by_service,
  CONTRACT_TERMINATION_TYPE.other,
] as const satisfies ContractTerminationType[]
export type OfferedReason = (typeof OFFERED)[number]

/** The reasons in the order of the form, each with its words. */
export const terminationTypeFormOptions = (gender: User['guessGender'], t: FrT) =>
  OFFERED.map((type) => ({
    type,
    label: t(`app:individualTerminationScreen.reasons.${type}`, { context: gender }),
  }))
