import { Box } from '../../box/Box'
import { Avatar as Picture, type AvatarSize } from '../../pictures/Avatar'
import type { Color } from '../../tokens/resolveColor'
import { hug } from '../css/hug'

export interface AvatarProps {
  imageURL?: string | null
  /** Behind the picture. */
  backgroundColor?: Color
  withBadge?: boolean
  badgeColor?: Color
  size?: AvatarSize
}

export const Avatar = ({
  imageURL,
  backgroundColor = 'grey200',
  withBadge,
  badgeColor = 'negative500',
  size,
}: AvatarProps) => (
  <Box sx={{ width: hug }}>
    <Picture imageURL={imageURL} backgroundColor={backgroundColor} size={size} />
    {withBadge && (
      <Box
        sx={{
          position: 'absolute',
          top: -4,
          right: -4,
          width: 12,
          height: 12,
          borderRadius: '$px12',
          borderWidth: 2,
          borderColor: 'white',
          backgroundColor: badgeColor,
        }}
      />
    )}
  </Box>
)
