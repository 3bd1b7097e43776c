/*
 * Draws a place as a rounded square with an emoji or a picture, and round it the rings, badge and
 * caption that its status and props call for. The size picks a row of `looks`, from which the
 * measures follow. Only the inner box clips, so that the picture gets round corners while the
 * rings, badge and caption can stand outside the square.
 */
import type { ReactNode } from 'react'
import { Box, Emoji, PressArea, Text, type Color, type SpaceToken } from '@/design-system'
import { Image } from '@/platform/Image'
import { Badge } from './Badge'
import { Ring } from './Ring'
import type { ItemSize } from './sizes'
import type { ProgressPathItemStatus } from './statuses'

export interface PictureLook {
  /**
   * The side of the square to fill, the same as the tile's `itemSize`.
   */
  size: ItemSize
  /** Above 0 while the place can't be entered yet. */
  blurRadius: number
}

interface Props {
  /** An address, or what draws the picture: the shell doesn't know those of the editors. */
  picture?: string | ((look: PictureLook) => ReactNode)
  /** Shown in place of a picture. */
  emoji?: string
  status: ProgressPathItemStatus
  /** Takes the place of the status's badge. */
  statusVisual?: ReactNode
  /** A caption. */
  text?: ReactNode
  onPress?(): void
  itemSize: ItemSize
  isDarkTheme?: boolean
  /**
   * The opacity while pressed, 0.8 if left out. Without `onPress` it has no effect.
   */
  activeOpacity?: number
}

/**
 * A new `ItemSize` needs a row here, or `satisfies` fails to compile. `factor` widens the gaps to
 * the rings: at 160 they lie 12 * 1.5 = 18 and 6 * 1.5 = 9 beyond the tile, and at the other sizes
 * 12 and 6.
 */
const looks = {
  72: { radius: '$px24', emojiSize: 'size48', innerRadius: 32, outerRadius: 40, factor: 1 },
  96: { radius: '$px28', emojiSize: 'size60', innerRadius: 32, outerRadius: 40, factor: 1 },
  160: { radius: '$px40', emojiSize: 'size98', innerRadius: 48, outerRadius: 60, factor: 1.5 },
} as const satisfies Record<ItemSize, { radius: SpaceToken } & Record<string, unknown>>

const DIMMED: ProgressPathItemStatus[] = ['locked', 'to-reveal', 'loading']
/**
 * `to-reveal` is in both lists: its content is dimmed while its rings pulse.
 */
const RINGED: ProgressPathItemStatus[] = ['active', 'to-reveal', 'revealed']

/** The tile of one place on a path. */
export function ProgressPathItem(props: Props) {
  const { picture, emoji, status, statusVisual, text, onPress, itemSize, isDarkTheme, activeOpacity } = props
  const { radius, emojiSize, innerRadius, outerRadius, factor } = looks[itemSize]
  const isDimmed = DIMMED.includes(status)
  const isRevealed = status === 'revealed'
  const accent: Color = isDarkTheme ? '$yellow300' : '$indigo300'
  // Once revealed, the rings turn grey and stand still.
  const ring = { color: isRevealed ? '$grey300' : accent, isPulsing: !isRevealed } as const
  const square = { width: itemSize, height: itemSize }

  // An emoji goes before a picture. For the badge, `??` falls back only on null or undefined, so a
  // `statusVisual` of `false` leaves the corner empty.
  const tile = (
    <>
      {RINGED.includes(status) && (
        <>
          <Ring {...ring} distance={12 * factor} width={1} radius={outerRadius} />
          <Ring {...ring} distance={6 * factor} width={2} radius={innerRadius} />
        </>
      )}
      <Box sx={{ ...square, borderRadius: radius, overflow: 'hidden', backgroundColor: 'white' }}>
        {emoji ? (
          <Box sx={{ ...square, alignItems: 'center', justifyContent: 'center', rotate: '-10deg' }}>
            <Emoji visual={emoji} size={emojiSize} sx={{ opacity: isDimmed ? 0.5 : 1 }} />
          </Box>
        ) : typeof picture === 'string' ? (
          <Image source={picture} accessibilityLabel="" style={square} />
        ) : (
          picture?.({ size: itemSize, blurRadius: isDimmed ? 10 : 0 })
        )}
      </Box>
      <Box
        sx={{ position: 'absolute', inset: 0, borderRadius: radius, borderWidth: 1, borderColor: '$grey100' }}
      />
      <Box sx={{ position: 'absolute', top: -10, right: -10 }}>
        {statusVisual ?? <Badge status={status} />}
      </Box>
      {text && (
        <Box sx={{ position: 'absolute', top: itemSize + 16, width: itemSize }}>
          <Text color="grey700" textAlign="center">
            {text}
          </Text>
        </Box>
      )}
    </>
  )
  if (!onPress) return <Box sx={square}>{tile}</Box>
  return (
    <PressArea sx={{ ...square, pressStyle: { opacity: activeOpacity ?? 0.8 } }} onPress={onPress}>
      {tile}
    </PressArea>
  )
}
