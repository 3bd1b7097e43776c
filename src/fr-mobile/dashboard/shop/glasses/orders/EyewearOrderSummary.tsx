import type { EyewearOrder } from '@/api-sdk/fr/glassesOrders'
import { VStack } from '@/design-system'
import { AddressSummary } from '../../optics/AddressSummary'
import { OptionsSummary } from '../checkout/OptionsSummary'
import { FrameRow } from '../frame/FrameRow'

/** What was ordered, and where it goes. */
export function EyewearOrderSummary({ order }: { order: EyewearOrder }) {
  const { frame, blueFilterSelected, clipOnSelected, address, contact } = order
  return (
    <VStack gap="$px24">
      <FrameRow frame={frame}>
        <OptionsSummary {...{ blueFilterSelected, clipOnSelected }} />
      </FrameRow>
      <AddressSummary address={address} phone={contact?.phone} />
    </VStack>
  )
}
