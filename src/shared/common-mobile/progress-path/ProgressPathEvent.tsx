/*
 * Draws an event as an emoji on a white square of the regular size, with a badge at its corner.
 * The status decides the look: a reward gets two rings, and a locked or loading event is paler.
 * The rings and the badge reach beyond the square without taking up room.
 */
import { Box, Emoji, PressArea } from '@/design-system'
import { Badge } from './Badge'
import { Ring } from './Ring'
import { regularItemSize } from './sizes'
import type { ProgressPathEventStatus } from './statuses'

interface Props {
  /** Nothing for an event that this version doesn't know. */
  emoji?: string
  status: ProgressPathEventStatus
  onPress?(): void
}

const square = { width: regularItemSize, height: regularItemSize }

/** The tile of what happens between two places of a path. */
export function ProgressPathEvent({ emoji, status, onPress }: Props) {
  // Halves the emoji's opacity and lightens the border; it doesn't stop presses, which depend on
  // `onPress` alone.
  const isDimmed = status === 'locked' || status === 'loading'
  const tile = (
    <>
      {status === 'reward' && (
        <>
          <Ring color="$orange300" distance={12} width={1} radius={40} />
          <Ring color="$orange300" distance={6} width={2} radius={32} />
        </>
      )}
      <Box
        sx={{
          ...square,
          alignItems: 'center',
          justifyContent: 'center',
          borderWidth: 1,
          borderRadius: 26,
          borderColor: isDimmed ? '$grey50' : '$grey100',
          backgroundColor: 'white',
        }}
      >
        <Emoji visual={emoji} size="size40" sx={{ opacity: isDimmed ? 0.5 : 1 }} />
      </Box>
      <Box sx={{ position: 'absolute', top: -10, right: -10 }}>
        <Badge status={status} />
      </Box>
    </>
  )
  // Without a handler the tile is a plain box, so it doesn't react to touch.
  if (!onPress) return <Box sx={square}>{tile}</Box>
  return (
    <PressArea sx={{ ...square, pressStyle: { opacity: 0.8 } }} onPress={onPress}>
      {tile}
    </PressArea>
  )
}
