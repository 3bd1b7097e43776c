import {
  useEyewearBeneficiariesEligibilityQuery,
  useEyewearCreateOrderMutation,
  useEyewearFrameQuery,
  useEyewearOrdersQuery,
  type EyewearOrder,
} from '@/api-sdk/fr/glasses'
import { useT } from '../../../../typed'
import { usePlaceOnce } from '../../optics/usePlaceOnce'
import { useGlassesCheckout } from './context'
import { useWearer } from './useWearer'

/** Orders what the member has chosen. */
export function usePlaceOrder(onPlaced: (order: EyewearOrder) => void) {
  const t = useT()
  const { checkout, updateCheckout } = useGlassesCheckout()
  const { wearerId } = useWearer()
  const frame = useEyewearFrameQuery(checkout.frame.id)
  const family = useEyewearBeneficiariesEligibilityQuery()

  /** The last pair may have been sold meanwhile, or the allowance used in a shop. */
  async function explain() {
    const [frameNow, familyNow] = await Promise.all([frame.refetch(), family.refetch()])
    if (frameNow.data?.status === 'out_of_stock') return t('eyewear:checkout.confirmation.outOfStock')
    const wearer = familyNow.data?.find(({ userId }) => userId === wearerId)
    return wearer?.canSubmitOrder === false
      ? t('eyewear:checkout.confirmation.notEligible', { name: wearer.firstName })
      : t('eyewear:checkout.confirmation.defaultError')
  }
  return usePlaceOnce({
    orders: useEyewearOrdersQuery({ withKids: true }),
    create: useEyewearCreateOrderMutation().mutateAsync,
    formerOrderIds: checkout.formerOrderIds,
    keepFormerOrderIds: (formerOrderIds) => updateCheckout({ formerOrderIds }),
    onPlaced,
    explain,
  })
}
