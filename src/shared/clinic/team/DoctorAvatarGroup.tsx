/*
 * Draws three doctors' faces in circles at fixed places inside a 64 by 64 box. DOCTORS sets the
 * faces, colours and drawing order, while a caller can replace the places through avatarsDisplay.
 * The group is decoration, so it is hidden from screen readers.
 */
import { Box, Emoji } from '@/design-system'

interface Placement {
  position: { top: number; left?: number; right?: number }
  size: { width: number; height: number }
}

type AvatarsDisplay = Record<'topImage' | 'leftImage' | 'rightImage', Placement>

/**
 * Offsets count from the edges of the 64 box. The left circle starts at 20 and is 40 high, so it
 * ends at 60 and still fits.
 */
const PLACES: AvatarsDisplay = {
  topImage: { position: { top: 3, left: 38 }, size: { width: 20, height: 20 } },
  leftImage: { position: { top: 20, left: 0 }, size: { width: 40, height: 40 } },
  rightImage: { position: { top: 30, right: 0 }, size: { width: 20, height: 20 } },
}

/** The last lies over the others. */
const DOCTORS = [
  { place: 'topImage', face: '🧑‍⚕️', backgroundColor: 'pink50' },
  { place: 'rightImage', face: '👨‍⚕️', backgroundColor: 'positive50' },
  { place: 'leftImage', face: '👩‍⚕️', backgroundColor: 'blue50' },
] as const

export function DoctorAvatarGroup({ avatarsDisplay = PLACES }: { avatarsDisplay?: AvatarsDisplay }) {
  return (
    <Box aria-hidden sx={{ width: 64, height: 64 }}>
      {DOCTORS.map(({ place, face, backgroundColor }) => {
        const { position, size } = avatarsDisplay[place]
        return (
          <Box key={place} sx={{ ...circle, ...position, ...size, backgroundColor }}>
            <Emoji visual={face} size={size.width * 0.8} />
          </Box>
        )
      })}
    </Box>
  )
}

/**
 * Can stand below the component because it is read only when the component renders.
 */
const circle = {
  position: 'absolute',
  borderRadius: 9999,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'flex-end',
} as const
