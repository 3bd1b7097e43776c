import type { EyewearOrder } from '@/api-sdk/fr/glassesOrders'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { isReturnable } from '../returns/isReturnable'

type Order = Pick<
  EyewearOrder,
  'status' | 'deliveredAt' | 'isInvoiced' | 'isPartOfTestProgram' | 'testimonial'
>

/** For how many days new glasses may need some getting used to. */
const USUAL_ADVICE_DAYS = 30

/** What the page of an order offers. `adviceDays` is what the insurer sets, as far as it does. */
export function shownItems(order: Order, adviceDays?: number | null) {
  const { status, deliveredAt } = order
  const isDelivered = status === 'delivered'
  const daysSinceDelivery = deliveredAt ? getNumberOfDaysBetweenDates(deliveredAt, Date.now()) : 0
  return {
    testProgram: order.isPartOfTestProgram && status !== 'returned',
    rating: isDelivered && !order.testimonial?.rating,
    advice: isDelivered && daysSinceDelivery <= (adviceDays || USUAL_ADVICE_DAYS),
    optician: isDelivered,
    return: isReturnable(order),
    status: !isDelivered,
  }
}
