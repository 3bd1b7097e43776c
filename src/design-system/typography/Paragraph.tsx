import { use } from 'react'
import type { Sx } from '../box/sx'
import { baseNumber, sizes, type TextSize } from '../tokens/sizes'
import { Text, type TextProps } from './Text'
import { TextContext } from './TextContext'

export interface ParagraphProps extends TextProps {
  size?: TextSize
  /** The style of an enclosing text, whose line height is honoured. */
  parentTextStyle?: { lineHeight?: number }
}

export const paragraphStep = (size: TextSize = 'size14') =>
  sizes.mobileParagraph[size] ?? sizes.mobileParagraph.size14

export function Paragraph({ color = 'grey900', size, parentTextStyle, sx, ...rest }: ParagraphProps) {
  const inherits = use(TextContext) !== null && !size
  const { fontSize, lineHeight } = paragraphStep(size)
  const step: Sx = inherits
    ? {}
    : { fontSize, lineHeight: Math.max(lineHeight, parentTextStyle?.lineHeight ?? 0) }
  return (
    <Text
      weight="regular"
      color={color}
      {...rest}
      sx={{ width: '100%', marginBottom: 3 * baseNumber, ...step, ...sx }}
    />
  )
}
