import { Box, Emoji } from '@/design-system'

interface Placement {
  position: { top: number; left?: number; right?: number }
  size: { width: number; height: number }
}

export type AvatarsDisplay = Record<'topImage' | 'leftImage' | 'rightImage', Placement>

/** The last lies over the others. */
const DOCTORS = [
  { place: 'topImage', face: '🧑‍⚕️', backgroundColor: 'pink50' },
  { place: 'rightImage', face: '👨‍⚕️', backgroundColor: 'positive50' },
  { place: 'leftImage', face: '👩‍⚕️', backgroundColor: 'blue50' },
] as const

export function DoctorAvatarGroup({ avatarsDisplay }: { avatarsDisplay: AvatarsDisplay }) {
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

const circle = {
  position: 'absolute',
  borderRadius: 9999,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'flex-end',
} as const
