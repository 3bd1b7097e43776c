import { useContentTitle } from '../screen/ScreenContext'
import { sizes, type HeadingSize } from '../tokens/sizes'
import { Text, type TextProps } from './Text'

export interface HeadingProps extends Omit<TextProps, 'size'> {
  variant: HeadingSize
  /** Half a line, unless given. */
  marginBottom?: number
  /** The style of an enclosing text, whose line height is honoured. */
  parentTextStyle?: { lineHeight?: number }
}

export function Heading({ variant, marginBottom, parentTextStyle, sx, ...rest }: HeadingProps) {
  useContentTitle(rest['aria-level'] === 1)
  const step = sizes.mobileTitle[variant]
  const lineHeight = Math.max(step.lineHeight, parentTextStyle?.lineHeight ?? 0)
  return (
    <Text
      role="heading"
      aria-level={2}
      weight="medium"
      {...rest}
      sx={{ width: '100%', marginBottom: marginBottom ?? lineHeight / 2, ...step, lineHeight, ...sx }}
    />
  )
}
