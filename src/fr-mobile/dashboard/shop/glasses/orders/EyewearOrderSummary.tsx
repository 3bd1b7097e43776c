import type { EyewearOrder } from '@/api-sdk/fr/glasses'
import { HStack, Text, VStack } from '@/design-system'
import { AddressSummary } from '../../optics/AddressSummary'
import { OptionsSummary } from '../checkout/OptionsSummary'
import { OrderedFramePicture } from './OrderedFramePicture'

/** What was ordered, and where it goes. */
export function EyewearOrderSummary({ order }: { order: EyewearOrder }) {
  const { frame, blueFilterSelected, clipOnSelected, address, contact } = order
  return (
    <VStack gap="$px24">
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <OrderedFramePicture frame={frame} size="small" width={96} />
        <VStack sx={{ flex: 1 }}>
          <Text weight="medium">{frame.name}</Text>
          <Text size="size14" color="grey700">
            {frame.colorName}
          </Text>
          <OptionsSummary {...{ blueFilterSelected, clipOnSelected }} />
        </VStack>
      </HStack>
      <AddressSummary address={address} phone={contact?.phone} />
    </VStack>
  )
}
