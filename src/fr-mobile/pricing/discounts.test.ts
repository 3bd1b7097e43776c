/*
 * Checks `findDiscountEnd` on a cost with two discounts whose periods don't overlap, for days
 * inside and outside them.
 */
import { DiscountOrigin } from '@/api-sdk/fr/enums/contracts'
import { Cost } from './Cost'
import { findDiscountEnd } from './discounts'

test('of the discounts that hold, the one that ends first counts', () => {
  // Before and after must differ, as 5400 and 3900 do: with equal amounts there would be no end to
  // find on any day.
  const share = (before: number, after: number) => ({
    beforeDiscount: { min: before, max: before },
    afterDiscount: { min: after, max: after },
  })
  const discount = (startDate: string, endDate: string | null) => ({
    origin: DiscountOrigin.Other,
    freeMonth: false,
    validityPeriod: { startDate, endDate },
  })
  const cost = new Cost({
    shares: { member: share(5400, 3900), total: share(5400, 3900) },
    discounts: [discount('2025-01-01', '2025-12-31'), discount('2026-12-01', '2027-01-31')],
  })
  expect(findDiscountEnd(cost, '2026-12-27')).toBe('2027-01-31')
  // The cover stops before the discount does, so its last day is the answer.
  expect(findDiscountEnd(cost, '2026-12-27', '2026-12-31')).toBe('2026-12-31')
  expect(findDiscountEnd(cost, '2027-02-01')).toBeUndefined()
})
