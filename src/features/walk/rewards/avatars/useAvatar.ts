import { useEffect } from 'react'
import { useGamificationAvatars, type GamificationAvatar } from '@/api-sdk/content/gamification'
import { useGetPlayerQuery } from '@/api-sdk/fr/gamification'
import { prefetchPicture } from '@/platform/Image'

export const avatarOf = (
  avatars: readonly GamificationAvatar[] | undefined,
  code: string | null | undefined,
) => (code ? avatars?.find((avatar) => avatar.code === code) : undefined)

/** The avatar that the member wears. */
export const useOwnAvatar = () =>
  avatarOf(useGamificationAvatars({}).data, useGetPlayerQuery().data?.characterId)

/** Loads every avatar's pictures before they are needed. A failure only means that they come later. */
export function usePreloadAvatars() {
  const avatars = useGamificationAvatars({}).data
  useEffect(() => {
    for (const { bodyImage, portraitImage } of avatars ?? [])
      for (const { url } of [bodyImage, portraitImage]) void prefetchPicture(url).catch(() => {})
  }, [avatars])
}
