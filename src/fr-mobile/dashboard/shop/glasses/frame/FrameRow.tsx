import type { ReactNode } from 'react'
import type { OrderedFrame } from '@/api-sdk/fr/glasses'
import { HStack, Text, VStack } from '@/design-system'
import { EyewearFrameThumbnail } from './EyewearFrameThumbnail'

interface Props {
  frame: OrderedFrame
  /** What comes with it, in lines below its name and colour. */
  children?: ReactNode
}

/** The frame that an order is about. */
export const FrameRow = ({ frame, children }: Props) => (
  <HStack gap="$px12" sx={{ alignItems: 'center' }}>
    <EyewearFrameThumbnail frame={frame} size="small" width={96} />
    <VStack sx={{ flex: 1 }}>
      <Text weight="medium">{frame.name}</Text>
      {frame.colorName && (
        <Text size="size14" color="grey700">
          {frame.colorName}
        </Text>
      )}
      {children}
    </VStack>
  </HStack>
)
