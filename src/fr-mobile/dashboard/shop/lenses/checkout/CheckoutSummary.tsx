/*
 * Lists what is about to be ordered: the items, the prescription, the address and the expected
 * delivery. The items come from the `cart` it is given, and the rest from the choices kept by the
 * checkout.
 */
import type { ContactLensCart } from '@/api-sdk/fr/contactLensCart'
import { HeadingNext, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { AddressSummary } from '../../optics/AddressSummary'
import { PrescriptionSummary } from '../../optics/prescription/PrescriptionSummary'
import { ContactLensCartItem } from '../cart/ContactLensCartItem'
import { EstimatedDelivery } from '../orders/EstimatedDelivery'
import { useLensCheckout } from './context'

/**
 * It takes the cart as a prop and doesn't ask for it, because the confirm page goes on passing the
 * one it holds after the order has emptied the real one.
 */
export function CheckoutSummary({ cart: { items } }: { cart: ContactLensCart }) {
  const t = useT()
  const { prescriptionId, address, phone } = useLensCheckout().checkout
  return (
    <>
      <VStack gap="$px24">
        <HeadingNext level="h2" size="sm">
          {t('contactLens:order.summary.orderSectionTitle')}
        </HeadingNext>
        {items.map((item) => (
          <ContactLensCartItem key={item.id} item={item} />
        ))}
      </VStack>
      <PrescriptionSummary prescriptionId={prescriptionId} />
      <AddressSummary address={address} phone={phone} />
      <EstimatedDelivery items={items} />
    </>
  )
}
