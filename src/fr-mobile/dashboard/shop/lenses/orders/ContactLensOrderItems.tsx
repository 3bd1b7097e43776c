import type { ContactLensOrder } from '@/api-sdk/fr/contactLensOrders'
import { BaseText, HStack, Tag, VStack } from '@/design-system'
import { useT } from '../../../../typed'
import { standingOf, statusInfo } from '../../../../shopping/optics/statusInfo'
import { ContactLensLine } from '../ContactLensLine'
import { useProductSubtitle } from '../useProductSubtitle'

/** What was ordered. A thing that stands otherwise than its order says so. */
export const ContactLensOrderItems = ({ order }: { order: Pick<ContactLensOrder, 'items' | 'status'> }) => (
  <VStack gap="$px24">
    {order.items.map((item) => (
      <ContactLensOrderItem
        key={item.id}
        item={item}
        showStatus={order.status !== 'unpaid' && item.status !== order.status}
      />
    ))}
  </VStack>
)

interface ItemProps {
  item: ContactLensOrder['items'][number]
  showStatus: boolean
}

function ContactLensOrderItem({ item, showStatus }: ItemProps) {
  const t = useT()
  const { product, quantity, unitPrice } = item
  const subtitle = useProductSubtitle({ product, unitPrice, quantity })
  const { color, label } = statusInfo(standingOf(item.status), t)
  return (
    <VStack gap="$px12">
      <VStack>
        <HStack gap="$px8" sx={{ alignItems: 'flex-start', justifyContent: 'space-between' }}>
          <BaseText weight="medium" sx={{ flexShrink: 1 }}>
            {product.title}
          </BaseText>
          {showStatus && (
            <Tag color={color} highContrast>
              {label}
            </Tag>
          )}
        </HStack>
        {subtitle !== '' && (
          <BaseText size="size14" color="grey700">
            {subtitle}
          </BaseText>
        )}
      </VStack>
      <ContactLensLine line={item} />
    </VStack>
  )
}
