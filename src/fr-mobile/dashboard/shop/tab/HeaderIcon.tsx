import { Box, Icon, type Color, type IconName } from '@/design-system'
import { QuantityBadge } from '../QuantityBadge'

interface Props {
  visual: IconName
  label: string
  color?: Color
  quantity?: number
  onPress?(): void
}

export const HeaderIcon = ({ visual, label, color = 'grey800', quantity = 0, onPress }: Props) => (
  <Box aria-label={label} onPress={onPress} hitSlop={10} sx={{ borderRadius: '$px4' }}>
    <Icon visual={visual} color={color} />
    {quantity > 0 && <QuantityBadge quantity={quantity} offset={-9} />}
  </Box>
)
