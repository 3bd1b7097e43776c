import type { ReactNode } from 'react'
import { Box } from '../box/Box'
import { HStack } from '../box/stacks'
import { Emoji } from '../pictures/Emoji'
import { HeadingNext } from '../typography/HeadingNext'
import { TextNext } from '../typography/TextNext'
import { useScreenContext } from './ScreenContext'

export interface TitleProps {
  title?: ReactNode
  subtitle?: ReactNode
  emojis?: readonly string[]
  /** Between the emojis and the heading. */
  header?: ReactNode
  footer?: ReactNode
  centered?: boolean
  noMarginBottom?: boolean
}

/** The large heading at the top of the content. The bar shows its own once this one has scrolled away. */
export function Title({ title, subtitle, emojis, header, footer, centered, noMarginBottom }: TitleProps) {
  const { measures } = useScreenContext()
  const text = { align: centered ? 'center' : 'left', maxFontSizeMultiplier: 1.5 } as const
  return (
    <Box
      onLayout={({ nativeEvent: { layout } }) => measures.set({ titleBottomY: layout.y + layout.height })}
      sx={{
        alignItems: centered ? 'center' : 'flex-start',
        paddingLeft: '$px16',
        paddingRight: centered ? '$px16' : '$px56',
        marginBottom: noMarginBottom ? 0 : '$px16',
      }}
    >
      {emojis?.length ? (
        <HStack gap="$px4" sx={{ marginBottom: '$px12' }}>
          {emojis.map((emoji, index) => (
            <Emoji key={`${index}${emoji}`} visual={emoji} size="size40" />
          ))}
        </HStack>
      ) : null}
      {header}
      {title ? (
        <HeadingNext level="h1" size="md" {...text}>
          {title}
        </HeadingNext>
      ) : null}
      {subtitle ? (
        <TextNext color="$caption" {...text}>
          {subtitle}
        </TextNext>
      ) : null}
      {footer}
    </Box>
  )
}
