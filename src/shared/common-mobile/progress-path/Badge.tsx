/*
 * Draws a small round sign for a status, or nothing when the status has no entry in
 * `BADGE_IMAGES`. A white disc with a shadow forms the rim, and a coloured disc inside it carries
 * the icon.
 */
import { Box, Icon, type Color, type IconName, type Sx } from '@/design-system'
import type { ProgressPathEventStatus, ProgressPathItemStatus } from './statuses'

type Status = ProgressPathItemStatus | ProgressPathEventStatus

/** How a place stands, at the corner of its tile. The others need no words. */
export const BADGE_IMAGES: { [Name in Status]?: { visual: IconName; color: Color; ground: Color } } = {
  done: { visual: 'Check', color: 'white', ground: '$green500' },
  locked: { visual: 'Lock', color: 'grey700', ground: 'white' },
  'to-reveal': { visual: 'Eye', color: 'white', ground: '$indigo500' },
  loading: { visual: 'Time', color: 'grey700', ground: 'white' },
}

export function Badge({ status }: { status: Status }) {
  const badge = BADGE_IMAGES[status]
  // So it is for `active`, `revealed` and `reward`.
  if (!badge) return null
  return (
    <Box sx={{ ...disc, width: 26, height: 26, padding: 3, backgroundColor: 'white', shadowPreset: 'sm' }}>
      <Box sx={{ ...disc, flex: 1, alignSelf: 'stretch', backgroundColor: badge.ground }}>
        <Icon visual={badge.visual} size={14} color={badge.color} />
      </Box>
    </Box>
  )
}

/**
 * A radius of 13 is half the outer width of 26, which makes a circle; the smaller disc inside is
 * rounded fully by it too.
 */
const disc: Sx = { alignItems: 'center', justifyContent: 'center', borderRadius: 13 }
