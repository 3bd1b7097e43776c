import { CONTRACT_TERMINATION_TYPE, type ContractTerminationType } from '@/api-sdk/fr/enums/contracts'
import type { Contract } from '@/api-sdk/fr/records/contract'
import type { User } from '@/api-sdk/fr/records/user'
import { addYears, parseDate, readToday } from '@/foundation/dates'
import type { FrT } from '../../../typed'

/** A contract binds its holder for the first year. */
export const canBeEnded = ({ startDate }: Pick<Contract, 'startDate'>) =>
  addYears(parseDate(startDate), 1) <= parseDate(readToday())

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
