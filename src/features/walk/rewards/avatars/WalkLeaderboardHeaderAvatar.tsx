import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import type { WalkLeaderboardEntry } from '@/api-sdk/fr/walk'
import { BaseText, Box, Emoji, PressArea } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { avatarOf } from './useAvatar'

const SIZE = 100

interface Place {
  scale?: number
  translateX?: number
  translateY?: number
  /** In degrees. */
  rotateZ?: number
}

const placed = ({ scale, translateX, translateY, rotateZ }: Place): ViewStyle => ({
  position: 'absolute',
  transform: [
    ...(scale === undefined ? [] : [{ scale }]),
    ...(translateX === undefined ? [] : [{ translateX }]),
    ...(translateY === undefined ? [] : [{ translateY }]),
    ...(rotateZ === undefined ? [] : [{ rotateZ: `${rotateZ}deg` }]),
  ],
})

const Empty = ({ children }: { children: ReactNode }) => (
  <Box
    sx={{
      width: SIZE,
      height: SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 4,
      borderColor: 'white',
      borderRadius: SIZE,
      backgroundColor: '$grey50',
    }}
  >
    {children}
  </Box>
)

interface Props extends Place {
  datoAvatars?: readonly GamificationAvatar[]
  /** Without one, the place is still free. */
  entry?: Pick<WalkLeaderboardEntry, 'name' | 'avatarCharacterId'>
  onPress?(): void
  withName?: boolean
}

/** A large round portrait of somebody in the league. */
export function WalkLeaderboardHeaderAvatar({ datoAvatars, entry, onPress, withName, ...place }: Props) {
  const avatar = avatarOf(datoAvatars, entry?.avatarCharacterId)
  return (
    <PressArea
      accessible
      role={onPress ? 'button' : null}
      aria-label={entry?.name ?? undefined}
      disabled={!onPress}
      onPress={onPress}
      sx={{ alignItems: 'center' }}
      style={placed(place)}
    >
      {withName && (
        <BaseText size="$text100" color="$grey700" numberOfLines={1} sx={{ maxWidth: SIZE }}>
          {entry?.name || ' '}
        </BaseText>
      )}
      {avatar ? (
        <Box sx={{ borderWidth: 4, borderColor: 'white', borderRadius: SIZE, backgroundColor: '$pink100' }}>
          <DatoImage
            image={avatar.portraitImage}
            width={SIZE - 8}
            height={SIZE - 8}
            contentFit="fill"
            style={{ borderRadius: SIZE }}
          />
        </Box>
      ) : (
        <Empty>
          <Emoji visual="❔" size={32} />
        </Empty>
      )}
    </PressArea>
  )
}

export const WalkLeaderboardHeaderAvatarPlaceholder = ({ text, ...place }: Place & { text: string }) => (
  <Box style={placed(place)}>
    <Empty>
      <BaseText weight="medium" align="right" sx={{ alignSelf: 'stretch', paddingRight: '$px12' }}>
        {text}
      </BaseText>
    </Empty>
  </Box>
)
