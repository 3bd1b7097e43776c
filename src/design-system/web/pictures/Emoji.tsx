import { Text, type TextStyle, type ViewStyle } from 'react-native'
import { Image } from '@/platform/Image'
import { Box, type BoxProps } from '../../box/Box'
import { findEmoji, fontSizeToEmojiSizeFactor } from '../../pictures/Emoji'
import { edgeOf, lookUp } from '../../pictures/lookUp'
import * as expressions from '../../pictures/tumbitExpressions'
import { useEmojiTable } from '../../pictures/useEmojiTable'
import type { PictureSize } from '../../tokens/sizes'
import { withClasses } from '../css/withCss'

export interface EmojiProps extends Pick<BoxProps, 'sx' | 'style' | 'testID' | 'aria-label'> {
  /** A glyph, a short name with or without colons, or the name of an illustration. */
  visual: string | null | undefined
  /** "auto" follows the words around it. */
  size?: PictureSize | number | 'auto'
  /** The address of a picture for a glyph that has none. */
  fallbackSrc?: string
  /** Leaves glyphs to the visitor's own font. */
  useNativeGlyphs?: boolean
  className?: string
}

const isIllustration = (visual: string) => /Emojicon|TumbitExpression/.test(visual)

function useDrawing({ visual, size = 'auto', fallbackSrc, useNativeGlyphs }: EmojiProps) {
  const table = useEmojiTable()
  if (!table || !visual) return null

  const drawExpression = lookUp(expressions, visual)
  if (drawExpression) {
    const edge = size === 'auto' ? 20 : edgeOf(size)
    return drawExpression({ width: edge, height: edge })
  }
  const { glyph, picture } = findEmoji(table, visual)
  const source = useNativeGlyphs && !isIllustration(visual) ? fallbackSrc : (picture ?? fallbackSrc)
  if (source !== undefined) {
    return <Image source={source} accessibilityLabel="" contentFit="contain" style={whole} />
  }
  if (isIllustration(visual)) return null
  const fontSize = size === 'auto' ? '1em' : edgeOf(size) / fontSizeToEmojiSizeFactor
  return (
    <Text style={{ fontSize, lineHeight: 'normal', color: 'black' } as unknown as TextStyle}>{glyph}</Text>
  )
}

/** Screen readers skip it unless it has an `aria-label`. */
export function Emoji(props: EmojiProps) {
  const { visual, size = 'auto', fallbackSrc: _, useNativeGlyphs: __, className, sx, style, ...box } = props
  const drawing = useDrawing(props)
  if (!visual) return null
  const edge = size === 'auto' ? (`${fontSizeToEmojiSizeFactor}em` as '100%') : edgeOf(size)
  return (
    <Box
      {...(box['aria-label'] ? { role: 'img' } : { 'aria-hidden': true })}
      {...box}
      sx={{ width: edge, height: edge, alignItems: 'center', justifyContent: 'center', ...sx }}
      style={[inLine, withClasses('emoji', className), style]}
    >
      {drawing}
    </Box>
  )
}

// React Native has no such value.
const inLine = { verticalAlign: 'text-bottom' } as unknown as ViewStyle
const whole = { width: '100%', height: '100%' } as const
