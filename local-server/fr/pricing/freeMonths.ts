import type { Discount } from '../../../src/api-sdk/fr/records/costs'

/** When a holder's relatives cost nothing: `world.state(frFreeMonths).on(userId, day)` gives the discount of that day. */
export function frFreeMonths() {
  const periods = new Map<number, Discount['validityPeriod']>()
  return {
    give: (userId: number, startDate: string, endDate: string) =>
      void periods.set(userId, { startDate, endDate }),
    on(userId: number, day: string): Discount | null {
      const validityPeriod = periods.get(userId)
      if (!validityPeriod || day < validityPeriod.startDate || day > (validityPeriod.endDate ?? day))
        return null
      return { validityPeriod, freeMonth: true, origin: 'other' }
    },
  }
}
