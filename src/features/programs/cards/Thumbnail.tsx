import type { ReactNode } from 'react'
import { Box, Icon, type Sx } from '@/design-system'

const badges = {
  locked: { visual: 'Lock', size: 36, color: 'grey700', backgroundColor: 'white', borderRadius: 18 },
  loading: { visual: 'Time', size: 36, color: 'grey700', backgroundColor: 'white', borderRadius: 18 },
  live: { visual: 'Play', size: 32, color: 'white', backgroundColor: '#19194a8a', borderRadius: 12 },
} as const

interface Props {
  badge: keyof typeof badges | undefined
  children: ReactNode
}

/** A small picture of a day, and how it stands. */
export function Thumbnail({ badge, children }: Props) {
  const look = badge && badges[badge]
  return (
    <Box sx={frame}>
      {children}
      {look && (
        <Box sx={{ ...middle, inset: 0 }}>
          <Box
            sx={{ alignItems: 'center', justifyContent: 'center', backgroundColor: look.backgroundColor }}
            style={{ width: look.size, height: look.size, borderRadius: look.borderRadius }}
          >
            <Icon visual={look.visual} size={badge === 'live' ? 'size24' : 'size20'} color={look.color} />
          </Box>
        </Box>
      )}
    </Box>
  )
}

const frame: Sx = { width: 64, height: 64, borderRadius: '$px16', overflow: 'hidden' }
const middle: Sx = { position: 'absolute', alignItems: 'center', justifyContent: 'center' }
