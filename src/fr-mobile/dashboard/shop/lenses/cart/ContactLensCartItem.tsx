import {
  useContactLensRemoveItemFromCartMutation,
  useContactLensUpdateCartItemQuantityMutation,
  type ContactLensCartLine,
} from '@/api-sdk/fr/contactLensCart'
import { BaseText, HeadingNext, HStack, IconButton, VStack } from '@/design-system'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { useT } from '../../../../typed'
import { useTellFailure } from '../../checkout/useTellFailure'
import { ContactLensLine } from '../ContactLensLine'
import { lineLabel } from '../lineLabels'
import { AddToCartQuantitySelectInput } from '../product/AddToCartQuantitySelectInput'
import { useQuantityLabel } from '../product/useQuantityLabel'
import { useProductSubtitle } from '../useProductSubtitle'

export function ContactLensCartItem({ item }: { item: ContactLensCartLine }) {
  const t = useT()
  const { id: itemId, type, product, quantity, unitPrice } = item
  const subtitle = useProductSubtitle({ product, unitPrice })
  const formatLabel = useQuantityLabel(unitPrice)
  const tellFailure = useTellFailure()
  const { guard } = useSendGuard()
  const { mutateAsync: remove } = useContactLensRemoveItemFromCartMutation()
  const { mutateAsync: updateQuantity } = useContactLensUpdateCartItemQuantityMutation()
  const label = t(lineLabel(type))
  const names = { product: product.title, label }

  return (
    <VStack gap="$px12">
      <HStack gap="$px12" sx={{ alignItems: 'flex-start' }}>
        <VStack sx={{ flex: 1 }}>
          <HeadingNext level="h2" size="xs">
            {product.title}
          </HeadingNext>
          <BaseText size="size14" color="grey700">
            {subtitle}
          </BaseText>
        </VStack>
        <IconButton
          visual="Trash"
          variant="danger-secondary"
          accessibilityLabel={t('contactLens:cart.remove', names)}
          onPress={() => guard(() => remove({ itemId }).then(() => DONE, tellFailure))}
        />
      </HStack>
      <ContactLensLine line={item} />
      <AddToCartQuantitySelectInput
        aria-label={t('contactLens:cart.quantity', names)}
        // The limit may have fallen below what the cart holds.
        max={Math.max(product.maxQuantityToOrder ?? 0, quantity)}
        value={quantity}
        // Open during a change: the next one follows it, and the last one counts.
        onChange={(wanted) => void updateQuantity({ itemId, quantity: wanted }).catch(tellFailure)}
        formatLabel={formatLabel}
      />
    </VStack>
  )
}
