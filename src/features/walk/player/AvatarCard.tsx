import type { GamificationAvatar } from '@/api-sdk/content/gamification'
import { Box } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'

interface Props {
  avatar: GamificationAvatar
  /** The picture's side. */
  size: number
  selected: boolean
}

/** An avatar at full length. Those that aren't chosen stand back. */
export const AvatarCard = ({ avatar, size, selected }: Props) => (
  <Box
    sx={{
      width: size,
      height: size,
      overflow: 'hidden',
      borderRadius: '$px16',
      backgroundColor: '$grey50',
      opacity: selected ? 1 : 0.3,
    }}
  >
    <DatoImage image={avatar.bodyImage} width={size} height={size} contentFit="fill" showBlurHash={false} />
  </Box>
)
