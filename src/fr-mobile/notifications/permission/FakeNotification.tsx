import { useState, type ReactNode } from 'react'
import { Box, HStack, MotionView, sizes, Text, VStack, type MotionStyle } from '@/design-system'

const SCALES = { small: 0.9, medium: 0.95, large: 1 }

const rising: MotionStyle = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: 24 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  },
  animationDuration: 400,
  animationTimingFunction: 'ease-out',
}

interface Props {
  icon: ReactNode
  content: string
  /** The large one is what the picture is about. */
  size: keyof typeof SCALES
  /** Whether the text is expected to take one line. */
  oneLinerHint?: boolean
}

/** A notification as a phone draws it, for pictures. Under a single line of text, a bar stands for the second. */
export function FakeNotification({ icon, content, size, oneLinerHint = false }: Props) {
  const [isOneLine, setIsOneLine] = useState(oneLinerHint)
  return (
    <MotionView style={rising}>
      <HStack
        gap="$px12"
        sx={{
          alignItems: 'center',
          paddingVertical: '$px12',
          paddingHorizontal: '$px16',
          borderRadius: 16,
          backgroundColor: 'white',
          shadowPreset: 'md',
          scale: SCALES[size],
        }}
      >
        {icon}
        <VStack gap="$px8" sx={{ flex: 1, alignItems: 'flex-start' }}>
          <Text
            color={size === 'large' ? 'grey800' : 'grey700'}
            numberOfLines={2}
            adjustsFontSizeToFit
            minimumFontScale={0.8}
            // A browser doesn't report lines, but it does report the height.
            onLayout={({ nativeEvent }) =>
              setIsOneLine(nativeEvent.layout.height <= sizes.mobileText.size16.lineHeight)
            }
          >
            {content}
          </Text>
          {isOneLine && (
            <Box sx={{ width: 100, height: 8, borderRadius: 8, backgroundColor: 'grey300', opacity: 0.3 }} />
          )}
        </VStack>
      </HStack>
    </MotionView>
  )
}
