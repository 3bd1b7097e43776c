import { useEyewearCreateOrderMutation, useEyewearOrdersQuery, type EyewearOrder } from '@/api-sdk/fr/glasses'
import { useT } from '../../../../typed'
import { usePlaceOnce } from '../../optics/usePlaceOnce'
import { useGlassesCheckout } from './context'

/** Orders what the member has chosen. */
export function usePlaceOrder(onPlaced: (order: EyewearOrder) => void) {
  const t = useT()
  const { checkout, updateCheckout } = useGlassesCheckout()
  return usePlaceOnce({
    orders: useEyewearOrdersQuery({ withKids: true }),
    create: useEyewearCreateOrderMutation().mutateAsync,
    formerOrderIds: checkout.formerOrderIds,
    keepFormerOrderIds: (formerOrderIds) => updateCheckout({ formerOrderIds }),
    onPlaced,
    explain: () => t('eyewear:checkout.confirmation.defaultError'),
  })
}
