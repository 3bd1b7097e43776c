import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import { Box, Emoji } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'

export const AVATAR_SIZE = 40

/** An avatar's portrait, or a placeholder for somebody who has none. */
export const AvatarThumbnail = ({ datoAvatar }: { datoAvatar?: GamificationAvatar }) =>
  datoAvatar ? (
    <DatoImage
      image={datoAvatar.portraitImage}
      width={AVATAR_SIZE}
      height={AVATAR_SIZE}
      contentFit="fill"
      showBlurHash={false}
      style={{ borderRadius: 16 }}
    />
  ) : (
    <Box
      sx={{
        width: AVATAR_SIZE,
        height: AVATAR_SIZE,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderColor: '$grey100',
        borderRadius: '$px16',
        backgroundColor: 'white',
      }}
    >
      <Emoji visual="👟" size={28} />
    </Box>
  )
