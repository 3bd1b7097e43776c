import { useEffect, useState } from 'react'
import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import { Box, Emoji } from '@/design-system'
import { prefetchPicture } from '@/platform/Image'
import { DatoImage } from '@/shared/health-content/DatoImage'

const MARGIN = 16

interface Props {
  avatar: GamificationAvatar
  /** The card's side. */
  avatarSize: number
  selected: boolean
}

/** An avatar at full length. Those that aren't chosen stand back. */
export function AvatarCard({ avatar, avatarSize, selected }: Props) {
  const { bodyImage } = avatar
  const [loadedUrl, setLoadedUrl] = useState<string>()
  useEffect(() => {
    let isStopped = false
    prefetchPicture(bodyImage.url).then(
      (isLoaded) => isLoaded && !isStopped && setLoadedUrl(bodyImage.url),
      () => {},
    )
    return () => void (isStopped = true)
  }, [bodyImage.url])

  const side = avatarSize - MARGIN
  return (
    <Box sx={{ width: avatarSize, height: avatarSize, alignItems: 'center', justifyContent: 'center' }}>
      {loadedUrl === bodyImage.url ? (
        <DatoImage
          image={bodyImage}
          width={side}
          height={side}
          contentFit="fill"
          showBlurHash={false}
          style={{ borderRadius: 16, opacity: selected ? 1 : 0.3 }}
        />
      ) : (
        <Box
          sx={{
            width: side,
            height: side,
            alignItems: 'center',
            justifyContent: 'center',
            borderRadius: '$px16',
            backgroundColor: 'white',
          }}
        >
          <Emoji visual="👟" size={128} />
        </Box>
      )}
    </Box>
  )
}
