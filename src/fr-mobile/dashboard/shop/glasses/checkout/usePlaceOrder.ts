import { isRefusal } from '@/api-sdk/core'
import { useEyewearFrameQuery } from '@/api-sdk/fr/glasses'
import {
  useEyewearCreateOrderMutation,
  useEyewearOrdersQuery,
  type EyewearOrder,
} from '@/api-sdk/fr/glassesOrders'
import { useT } from '../../../../typed'
import { usePlaceOnce } from '../../optics/usePlaceOnce'
import { useGlassesCheckout } from './context'
import { useWearer } from './useWearer'
import { useGlassesFamily } from '../../../../shopping/glasses/useGlassesFamily'

const TEXTS = 'eyewear:checkout.confirmation'

/** Orders what the member has chosen. */
export function usePlaceOrder(onPlaced: (order: EyewearOrder, isOutdated: boolean) => void) {
  const t = useT()
  const { checkout } = useGlassesCheckout()
  const { wearerId, isSelf } = useWearer()
  const frame = useEyewearFrameQuery(checkout.frame.id)
  const orders = useEyewearOrdersQuery({ withKids: true })
  const family = useGlassesFamily()

  /** An order names whoever wears the glasses. The member's own may leave the name out. */
  const isForWearer = ({ firstName }: EyewearOrder) =>
    firstName ? firstName === checkout.beneficiary?.firstName : isSelf

  /**
   * The last pair may have been sold meanwhile, or the allowance used in a shop. Only a refusal is looked into: an
   * order whose answer was lost has used the allowance itself.
   */
  async function explain(failure: unknown) {
    if (!isRefusal(failure)) return t(`${TEXTS}.defaultError`)
    const [frameNow, familyNow] = await Promise.all([frame.refetch(), family.refetch()])
    if (frameNow.data?.status === 'out_of_stock') return t(`${TEXTS}.outOfStock`)
    const wearer = familyNow.data?.find(({ userId }) => userId === wearerId)
    if (wearer?.canSubmitOrder !== false) return t(`${TEXTS}.defaultError`)
    return isSelf
      ? t(`${TEXTS}.notEligible`)
      : t(`${TEXTS}.notEligibleForBeneficiary`, { name: wearer.firstName })
  }
  return usePlaceOnce({
    purchase: `glasses ${wearerId}`,
    orders: {
      async refetch() {
        const { data, error } = await orders.refetch()
        return { data: data?.filter(isForWearer), error }
      },
    },
    create: useEyewearCreateOrderMutation().mutateAsync,
    onPlaced,
    explain,
  })
}
