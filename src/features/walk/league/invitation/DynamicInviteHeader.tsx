import { useGamificationAvatars } from '@/api-sdk/content/gamification'
import type { WalkLeaderboardEntry } from '@/api-sdk/fr/walk'
import { Box } from '@/design-system'
import { WalkLeaderboardHeaderAvatar } from '../../rewards/avatars/WalkLeaderboardHeaderAvatar'
import { RotatingStar } from '../../rewards/RotatingStar'
import { placesOf } from './places'

const HEIGHT = 150
const STAR = 260

/** From the back to the front. */
const DRAWN = [
  { place: 3, scale: 0.8, translateX: -130, translateY: 55, rotateZ: -30 },
  { place: 4, scale: 0.8, translateX: 130, translateY: 55, rotateZ: 30 },
  { place: 1, scale: 0.9, translateX: -65, translateY: 20, rotateZ: -13 },
  { place: 2, scale: 0.9, translateX: 65, translateY: 20, rotateZ: 13 },
  { place: 0 },
]

interface Props {
  entries: readonly WalkLeaderboardEntry[]
  minCompetitors: number
}

/** The players whom the league already has, and the places that are still free. */
export function DynamicInviteHeader({ entries, minCompetitors }: Props) {
  const datoAvatars = useGamificationAvatars({}).data
  const places = placesOf(entries, minCompetitors)
  return (
    <Box sx={{ height: HEIGHT, alignItems: 'center', justifyContent: 'center' }}>
      <RotatingStar size={STAR} style={{ position: 'absolute', top: (HEIGHT - STAR) / 2 }} />
      {DRAWN.filter(({ place }) => place === 0 || place < places.length).map(({ place, ...at }) => (
        <WalkLeaderboardHeaderAvatar
          key={place}
          withName
          datoAvatars={datoAvatars}
          entry={places[place]}
          {...at}
        />
      ))}
    </Box>
  )
}
