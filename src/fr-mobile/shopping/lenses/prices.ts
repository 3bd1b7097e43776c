import { useContactLensCartQuery } from '@/api-sdk/fr/contactLensCart'
import { isSolution, type ContactLensProduct } from '@/api-sdk/fr/contactLenses'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import { useHasCoverEnded } from '../../policy/useMyCoverPeriod'
import { useIsCoverPaused } from '../../policy/usePortability'

/** What the allowance still pays once the cart is paid for. */
export function useMemberCartAndRemainingForfait({ enabled = true } = {}) {
  const eligibility = useEyewearUserEligibilityQuery({ enabled })
  const cart = useContactLensCartQuery({ enabled })
  const isPaused = useIsCoverPaused()
  const listed = eligibility.data && (eligibility.data.contactLensesRemainingForfaitAmount ?? 0)
  const allowance = listed && isPaused ? 0 : listed
  const isToCome = eligibility.data?.problem === 'enrollment_pending'
  const isOver = useHasCoverEnded() && allowance === 0
  return {
    /** In cents. Nothing until both answers are there: no price can then be told. */
    currentRemainingForfaitAmount:
      allowance !== undefined && cart.data ? Math.max(allowance - cart.data.coveredAmount, 0) : undefined,
    /** Why there is no allowance at all: the cover hasn't begun, is over, or pays nothing until proofs arrive. */
    noAllowance: isToCome
      ? ('toCome' as const)
      : isOver
        ? ('over' as const)
        : isPaused
          ? ('paused' as const)
          : undefined,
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
