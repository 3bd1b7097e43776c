import { Box } from '../box/Box'
import type { Color } from '../tokens/resolveColor'
import { Icon, type IconProps, type IconVariant } from './Icon'

interface Props {
  color: Color
  iconVariant: IconVariant
  visual: IconProps['visual']
}

/** An icon on a coloured tile, which opens a section of a product's page. */
export const ColoredIcon = ({ color, iconVariant, visual }: Props) => (
  <Box
    sx={{
      width: 48,
      height: 48,
      borderRadius: '$px20',
      backgroundColor: color,
      alignItems: 'center',
      justifyContent: 'center',
    }}
  >
    <Icon visual={visual} size="size32" variant={iconVariant} />
  </Box>
)
