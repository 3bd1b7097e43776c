import { TeletransmissionStatus } from '@/api-sdk/fr/enums/members'
import { getEffectiveNumber } from '../../identity/family'
import { getCoverPeriod } from '../coverPeriod'

type Person = Parameters<typeof getEffectiveNumber>[0]

/**
 * Where a person's link with the health fund stands. On an 18th birthday a parent's number stops counting, and until there
 * is one of their own, the last status tells of a link that is gone.
 */
export const teletransmissionStatusOf = <Known extends string>(
  person: Person,
  status: Known | null | undefined,
) => (status && getEffectiveNumber(person) ? status : undefined)

/**
 * Whether a person's statements come by themselves. Once their cover is over, the next insurer may get those of earlier care
 * too, so nobody is told to keep one back.
 */
export const doStatementsCome = (
  person: Person & Parameters<typeof getCoverPeriod>[0],
  status: string | null | undefined,
) =>
  getCoverPeriod(person).state !== 'over' &&
  teletransmissionStatusOf(person, status) === TeletransmissionStatus.Active
