import type { OrderDeliveryAddress } from '@/api-sdk/fr/eyewear'
import { BaseText, HeadingNext, VStack } from '@/design-system'
import { formatOwnPhoneNumber } from '../../../identity/masks'
import { useT } from '../../../typed'
import { townLine } from '../townLine'

interface Props {
  address?: OrderDeliveryAddress | null
  phone?: string | null
}

/** Where an order goes. Nothing without an address. */
export function AddressSummary({ address, phone }: Props) {
  const t = useT()
  if (!address) return null
  const { recipientName, street, info, postalCode, city, country } = address
  const lines = [
    recipientName,
    street,
    townLine(postalCode, city, country),
    info,
    formatOwnPhoneNumber(phone),
  ]
  return (
    <VStack gap="$px8">
      <HeadingNext level="h2" size="sm">
        {t('kivoShop:order.summary.addressSectionTitle')}
      </HeadingNext>
      <BaseText>{lines.filter(Boolean).join('\n')}</BaseText>
    </VStack>
  )
}
