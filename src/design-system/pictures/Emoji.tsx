import { useEffect } from 'react'
import { Text } from 'react-native'
import { Logger } from '@/foundation/logger'
import { Image } from '@/platform/Image'
import { Box, type BoxProps } from '../box/Box'
import type { PictureSize } from '../tokens/sizes'
import { edgeOf, lookUp } from './lookUp'
import { useEmojiTable, type EmojiTable } from './useEmojiTable'

export const fontSizeToEmojiSizeFactor = 1.2

export interface EmojiProps extends Pick<BoxProps, 'sx' | 'style' | 'testID' | 'aria-label'> {
  /** A glyph, a short name with or without colons, or the name of an illustration ("Emojicon…", "Topic…"). */
  visual: string | null | undefined
  size?: PictureSize | number
  /** Drawn in place of a name that doesn't exist. */
  fallback?: string
}

const NAME = /^:?[\w+-]+:?$/

export function findEmoji({ pictures, shortNames }: EmojiTable, visual: string) {
  const glyph = (lookUp(shortNames, visual.replaceAll(':', '')) ?? visual).replace(
    /[\u{1F3FB}-\u{1F3FF}]/gu,
    '',
  )
  return { glyph, picture: lookUp(pictures, glyph.replaceAll('\uFE0F', '')) }
}

/** Screen readers skip it unless it has an `aria-label`. */
export function Emoji({ visual, size = 'size48', fallback, ...box }: EmojiProps) {
  const table = useEmojiTable()
  const found = table && visual ? findEmoji(table, visual) : undefined
  // A glyph without a picture is left to the device's font, but a name would show as letters.
  const isUnknown = found && found.picture === undefined && NAME.test(found.glyph)

  useEffect(() => {
    if (isUnknown) Logger.warn(`No Emojicon emoji found for visual "${visual}"`)
  }, [isUnknown, visual])

  if (!visual) return null
  if (isUnknown) return <Emoji visual={fallback} size={size} {...box} />

  const edge = edgeOf(size)
  const square = { width: edge, height: edge }
  return (
    <Box
      {...(box['aria-label'] ? { role: 'img', accessible: true } : { 'aria-hidden': true })}
      {...box}
      sx={{ ...square, alignItems: 'center', justifyContent: 'center', overflow: 'hidden', ...box.sx }}
    >
      {found?.picture !== undefined && (
        <Image source={found.picture} accessibilityLabel="" contentFit="contain" style={square} />
      )}
      {found && found.picture === undefined && (
        <Text
          allowFontScaling={false}
          style={{ fontSize: Math.round(edge / fontSizeToEmojiSizeFactor), lineHeight: edge, color: 'black' }}
        >
          {found.glyph}
        </Text>
      )}
    </Box>
  )
}
