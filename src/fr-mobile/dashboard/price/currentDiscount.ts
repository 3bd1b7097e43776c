import type { Contract } from '@/api-sdk/fr/records/contract'
import { addMonths, createDate, getFirstDayOfMonth, getLastDayOfMonth, readToday } from '@/foundation/dates'

/** It runs from its first month to the end of its last. */
interface DiscountOfMonths {
  /** Nothing is paid, in place of less. */
  freeMonth: boolean
  startMonth: string
  endMonth?: string | null
}

const hasPassed = (month: string | null | undefined, today: Date) =>
  !!month && today >= addMonths(getFirstDayOfMonth(month), 1)

/** The discount that a member should read of now. Around the contract's start, the first one is told beforehand. */
export function getCurrentNonFreeMonthDiscount<Discount extends DiscountOfMonths>(
  discounts: readonly Discount[],
  contract: Pick<Contract, 'startDate'>,
): Discount | null {
  const inOrder = discounts
    .filter(({ freeMonth }) => !freeMonth)
    .sort((a, b) => createDate(a.startMonth).getTime() - createDate(b.startMonth).getTime())
  const [first] = inOrder
  if (!first) return null

  const [now, firstStart, contractStart] = [
    createDate(readToday()),
    createDate(first.startMonth),
    createDate(contract.startDate),
  ]
  if (now < contractStart && firstStart.getTime() === contractStart.getTime()) return first

  const running = inOrder.find(
    ({ startMonth, endMonth }) => createDate(startMonth) <= now && !hasPassed(endMonth, now),
  )
  if (running) return running
  const isStarting = now <= getLastDayOfMonth(contractStart) && firstStart <= addMonths(contractStart, 1)
  return isStarting ? first : null
}
