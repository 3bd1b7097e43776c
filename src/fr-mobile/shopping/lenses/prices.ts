import { useContactLensCartQuery } from '@/api-sdk/fr/contactLensCart'
import { ContactLensProductType, type ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import { useHasCoverEnded } from '../../policy/useMyCoverPeriod'

/** What the allowance still pays once the cart is paid for. */
export function useMemberCartAndRemainingForfait({ enabled = true } = {}) {
  const eligibility = useEyewearUserEligibilityQuery({ enabled })
  const cart = useContactLensCartQuery({ enabled })
  const allowance = eligibility.data && (eligibility.data.contactLensesRemainingForfaitAmount ?? 0)
  const isToCome = eligibility.data?.problem === 'enrollment_pending'
  const isOver = useHasCoverEnded() && allowance === 0
  return {
    /** In cents. Nothing until both answers are there: no price can then be told. */
    currentRemainingForfaitAmount:
      allowance !== undefined && cart.data ? Math.max(allowance - cart.data.coveredAmount, 0) : undefined,
    /** Why there is no allowance at all: the cover hasn't begun, or is over. */
    noAllowance: isToCome ? ('toCome' as const) : isOver ? ('over' as const) : undefined,
    nbCartItems: cart.data?.items.length,
    queries: [eligibility, cart],
  }
}

/** Solutions for soft or for rigid lenses alone count as lenses. */
export const isPaidByAllowance = ({ type }: { type?: string }) => type !== ContactLensProductType.Solution

/** Of one box, in cents. */
export function memberPrices(product: Pick<ContactLensProduct, 'type' | 'price'>, allowance: number) {
  const { price } = product
  const coveredAmount = isPaidByAllowance(product) ? Math.min(price, allowance) : 0
  return { fullPrice: price, memberPrice: price - coveredAmount, coveredAmount }
}
