import {
  useContactLensCreateOrderMutation,
  useContactLensOrdersQuery,
  type ContactLensOrder,
} from '@/api-sdk/fr/contactLensOrders'
import { useT } from '../../../../typed'
import { usePlaceOnce } from '../../optics/usePlaceOnce'
import { useLensCheckout } from './context'

/** Orders what is in the cart. */
export function usePlaceOrder(onPlaced: (order: ContactLensOrder) => void) {
  const t = useT()
  const { checkout, updateCheckout } = useLensCheckout()
  return usePlaceOnce({
    orders: useContactLensOrdersQuery(),
    create: useContactLensCreateOrderMutation().mutateAsync,
    formerOrderIds: checkout.formerOrderIds,
    keepFormerOrderIds: (formerOrderIds) => updateCheckout({ formerOrderIds }),
    onPlaced,
    explain: () => t('contactLens:checkout.confirmation.defaultError'),
  })
}
