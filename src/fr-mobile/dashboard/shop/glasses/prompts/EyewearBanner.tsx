import type { ReactNode } from 'react'
import { A, Button, Card, HStack, Text, VStack, type Color } from '@/design-system'
import { gradientStyle } from '@/design-system/tokens/gradientStyle'

interface Props {
  backgroundColor?: Color
  /** From top to bottom, over the background. */
  backgroundGradientColors?: readonly string[]
  visual?: ReactNode
  title?: string | null
  text?: string | null
  ctaLabel?: string
  ctaType?: 'A' | 'Button'
  onPress?(): void
}

/** A card that says something between the frames or on a frame’s page. */
export function EyewearBanner({
  backgroundColor = 'white',
  backgroundGradientColors,
  visual,
  title,
  text,
  ctaLabel,
  ctaType = 'A',
  onPress,
}: Props) {
  return (
    <Card backgroundColor={backgroundColor} shadow="md" paddingHorizontal={0} paddingVertical={0}>
      <VStack
        style={
          backgroundGradientColors && gradientStyle(`linear-gradient(${backgroundGradientColors.join()})`)
        }
      >
        {visual}
        {(title || text || ctaLabel) && (
          <VStack gap="$px8" sx={{ padding: '$px16' }}>
            {title ? (
              <Text size="size18" weight="medium" color="grey900">
                {title}
              </Text>
            ) : null}
            {text ? <Text>{text}</Text> : null}
            {ctaLabel ? (
              <HStack sx={{ paddingTop: '$px8' }}>
                {ctaType === 'A' ? (
                  <A onPress={onPress}>{ctaLabel}</A>
                ) : (
                  <Button size="sm" variant="secondary" onPress={onPress}>
                    {ctaLabel}
                  </Button>
                )}
              </HStack>
            ) : null}
          </VStack>
        )}
      </VStack>
    </Card>
  )
}
