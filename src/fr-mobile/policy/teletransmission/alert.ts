import { TeletransmissionStatus as Status } from '@/api-sdk/fr/enums/members'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { addMonths, parseDate } from '@/foundation/dates'
import { getEffectiveNumber, isTemporarySsn } from '../../identity/family'
import { getCoverPeriod } from '../coverPeriod'
import { teletransmissionStatusOf } from './status'
import { isInsuredElsewhereFirst } from '../otherInsurer'
import { isEligibleToAmeliOverlappingFeature } from './rules'

type Person = Pick<
  Beneficiary,
  'internalisedTeletransmissionStatusesBySsn' | 'surcomplementaireStatusToDisplay'
> &
  Parameters<typeof getEffectiveNumber>[0]

/** A temporary number won't do, be it the person's or a parent's, nor a parent who isn't known here. */
function hasNumberToTransmit(person: Person) {
  const effective = getEffectiveNumber(person)
  return effective !== undefined && effective.kind !== 'ntt' && !isTemporarySsn(effective.number)
}

/** Which alert tells where a person's link stands. Until the first day of their cover, no other one shows. */
export function teletransmissionAlertOf(
  status: Status | undefined,
  person: Person,
  family: readonly unknown[],
  firstDay: string | undefined,
  today: string,
  isLeaving = false,
) {
  if (firstDay && firstDay > today) return hasNumberToTransmit(person) ? 'inFuture' : undefined
  const paysSecond = isInsuredElsewhereFirst(person)
  switch (status) {
    case Status.Pending:
      return paysSecond ? 'surco' : teletransmissionStatusOf(person, status)
    case Status.Transposing:
      return 'transposing'
    case Status.UnknownBeneficiary:
    case Status.WrongDetail:
      return 'error'
    case Status.WrongReferent:
      return 'noLink'
    case Status.Acs:
    case Status.Cmu:
      return 'cmu'
    case Status.NoTeletransmission:
      return paysSecond ? 'surco' : 'inactive'
    case Status.Overlapping: {
      // The statements belong with whoever pays first. Moved to Kivo, they would end that insurer's payments.
      if (paysSecond) return 'surco'
      // Nor may they be taken from the next insurer of whoever leaves, alone or with the whole policy. Until then, they can
      // be sent to us.
      if (isLeaving) return 'inactive'
      const links = Object.values(person.internalisedTeletransmissionStatusesBySsn ?? {})
      const overlap = links.find((link) => link.status === Status.Overlapping)
      if (!overlap) return undefined
      return isEligibleToAmeliOverlappingFeature(overlap, family) ? 'overlapToSolve' : 'overlap'
    }
    default:
      return undefined
  }
}

/** Which one shows today, if any. */
export function teletransmissionAlertToday(
  status: Status | undefined,
  person: Person & Parameters<typeof getCoverPeriod>[1],
  family: readonly unknown[],
  policy: Parameters<typeof getCoverPeriod>[0],
  today: string,
) {
  const { firstDay, lastDay, state } = getCoverPeriod(policy, person, today)
  // The statements belong with the next insurer by then: nobody may be led to bring them back.
  if (state === 'over') return undefined
  // The next insurer asks for the statements shortly before its own cover. An end may be known long before that, as with a
  // fixed-term job, and then it is the former insurer that still gets them.
  const isLeaving = lastDay !== undefined && parseDate(lastDay) <= addMonths(parseDate(today), 1)
  return teletransmissionAlertOf(status, person, family, firstDay, today, isLeaving)
}
