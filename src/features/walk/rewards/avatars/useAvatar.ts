import { useEffect } from 'react'
import { useGamificationAvatars, type GamificationAvatar } from '@/api-sdk/content/gamification'
import { listedSoFar } from '@/api-sdk/core'
import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import { preloadDatoImage } from '@/shared/health-content/DatoImage'
import { AVATAR_SIZE } from './AvatarThumbnail'
import { useBodySize } from './useBodySize'

export const avatarOf = (
  avatars: readonly GamificationAvatar[] | undefined,
  code: string | null | undefined,
) => (code ? avatars?.find((avatar) => avatar.code === code) : undefined)

/** The avatar that the member wears. */
export const useOwnAvatar = () =>
  avatarOf(useGamificationAvatars({}).data, useGetPlayerQuery().data?.characterId)

/** Loads every avatar's pictures before they are needed, in the sizes of the lists and of the avatar screen. */
export function usePreloadAvatars() {
  const avatars = useGamificationAvatars({}).data
  const bodySize = useBodySize()
  useEffect(() => {
    for (const { bodyImage, portraitImage } of listedSoFar(avatars)) {
      preloadDatoImage(portraitImage, AVATAR_SIZE)
      preloadDatoImage(bodyImage, bodySize)
    }
  }, [avatars, bodySize])
}
