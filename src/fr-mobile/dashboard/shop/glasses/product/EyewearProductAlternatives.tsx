import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { HStack, Text, VStack } from '@/design-system'
import { EyewearColorSample } from '../frame/EyewearColorSample'

interface Props {
  /** One model in all its colours. */
  alternatives: readonly EyewearFrame[]
  frame: EyewearFrame
  onPress(alternative: EyewearFrame): void
}

export const EyewearProductAlternatives = ({ alternatives, frame, onPress }: Props) => (
  <VStack gap="$px12">
    <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
      {alternatives.map((alternative) => (
        <EyewearColorSample
          key={alternative.id}
          size="large"
          colors={alternative.colorHex.split(',')}
          label={alternative.colorName}
          active={alternative.id === frame.id}
          onPress={() => onPress(alternative)}
        />
      ))}
    </HStack>
    <Text size="size14" color="grey700">
      {frame.colorName}
    </Text>
  </VStack>
)
