import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths'
import type { BeneficiaryType } from '@/api-sdk/fr/enums/contracts'
import type { Contract } from '@/api-sdk/fr/records/contract'
import {
  addMonths,
  createDate,
  getFirstDayOfMonth,
  parseDate,
  readToday,
  type DateValue,
} from '@/foundation/dates'

type Rates = Pick<
  Contract,
  'currentParticipation' | 'baseParticipation' | 'currentParticipationPerBeneficiary'
>

/** The company's share of a price, in percent. It pays nothing for a member who `isCovered` on unpaid leave. */
export function getCompanyParticipation(
  isCovered: boolean | undefined,
  contract: Rates,
  beneficiaryType: BeneficiaryType = 'primary',
) {
  if (isCovered) return 0
  const ownRate = contract.currentParticipationPerBeneficiary?.[beneficiaryType]
  return ownRate
    ? Number.parseFloat(ownRate)
    : (contract.currentParticipation ?? contract.baseParticipation ?? 0)
}

/** The first day of the month whose contributions an unpaid leave's first debit pays. */
export function getUnpaidLeaveFirstDebitMonth(startDate: DateValue) {
  const [today, start] = [parseDate(readToday()), createDate(startDate)]
  const isDebitedAtOnce = start > today && start.getDate() === 1
  const month = getFirstDayOfMonth(start > today ? start : today)
  const unpaidLeaveFirstDebitMonth = isDebitedAtOnce ? month : addMonths(month, 1)
  return {
    unpaidLeaveFirstDebitMonth,
    // What the first debit of a leave that began earlier makes up for is the insurer's to say.
    isBilledForTwoMonths: differenceInCalendarMonths(unpaidLeaveFirstDebitMonth, start) === 1,
  }
}
