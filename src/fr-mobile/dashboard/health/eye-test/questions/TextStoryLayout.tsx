/*
 * Lays out blocks of text on a coloured full page, inside the safe area. Each block names a
 * variant, which is looked up for its size and weight, while its colour comes from the caller.
 */
import type { ReactNode } from 'react'
import { BaseText, baseNumber, Box, type Color, type FontWeight, type TextSize } from '@/design-system'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/**
 * `satisfies` checks the values yet keeps the exact keys, from which `TextVariant` is derived; a
 * new entry here becomes a valid variant at once.
 */
const variants = {
  h2: { size: 'size56', weight: 'black' },
  h3: { size: 'size40', weight: 'black' },
  h4: { size: 'size32', weight: 'bold' },
  h5: { size: 'size24', weight: 'bold' },
  h6: { size: 'size18', weight: 'bold' },
} satisfies Record<string, { size: TextSize; weight: FontWeight }>

export type TextVariant = keyof typeof variants

interface Props {
  textBlocks: readonly { text: ReactNode; variant: TextVariant; color: Color }[]
  backgroundColor: Color
  alignment?: 'top-left' | 'middle-left'
}

/** One slide of a story that is told in words. */
export function TextStoryLayout({ textBlocks, backgroundColor, alignment = 'top-left' }: Props) {
  const { top, bottom } = useSafeAreaInsets()
  // Centring needs the inner box to grow to the full height. At the top it keeps the height of its
  // content and is pushed down by padding instead.
  const isCentred = alignment === 'middle-left'
  return (
    <Box sx={{ flex: 1, backgroundColor, paddingTop: top, paddingBottom: bottom }}>
      <Box
        sx={{
          flexGrow: isCentred ? 1 : 0,
          justifyContent: 'center',
          maxWidth: 93 * baseNumber,
          // Below the story's bars.
          paddingTop: isCentred ? 0 : 24 * baseNumber,
          paddingHorizontal: '$px16',
          gap: '$px24',
        }}
      >
        {textBlocks.map(({ text, variant, color }, index) => (
          <BaseText key={index} {...variants[variant]} color={color} maxFontSizeMultiplier={1.2}>
            {text}
          </BaseText>
        ))}
      </Box>
    </Box>
  )
}
