import { useContactLensCartQuery } from '@/api-sdk/fr/contactLensCart'
import { isSolution, type ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'

/** What the allowance still pays once the cart is paid for. */
export function useMemberCartAndRemainingForfait({ enabled = true } = {}) {
  const eligibility = useEyewearUserEligibilityQuery({ enabled })
  const cart = useContactLensCartQuery({ enabled })
  return {
    /** In cents. Nothing until both answers are there: no price can then be told. */
    currentRemainingForfaitAmount:
      eligibility.data &&
      cart.data &&
      Math.max((eligibility.data.contactLensesRemainingForfaitAmount ?? 0) - cart.data.coveredAmount, 0),
    /** The cover hasn't begun, and nothing is paid before. */
    isToCome: eligibility.data?.problem === 'enrollment_pending',
    nbCartItems: cart.data?.items.length,
    queries: [eligibility, cart],
  }
}

/** Of one box, in cents. The allowance pays no solutions. */
export function memberPrices(product: Pick<ContactLensProduct, 'type' | 'price'>, allowance: number) {
  const { price } = product
  const coveredAmount = isSolution(product) ? 0 : Math.min(price, allowance)
  return { fullPrice: price, memberPrice: price - coveredAmount, coveredAmount }
}
