import { BaseText, Box, type Color } from '@/design-system'

interface Props {
  quantity: number
  /** From the top and the right edge of what it lies over. */
  offset?: number
  color?: Color
}

/** A count over the corner of an icon or a picture, which tells a screen reader of it in its own words. */
export function QuantityBadge({ quantity, offset = -8, color = '$red500' }: Props) {
  return (
    <Box
      aria-hidden
      sx={{
        position: 'absolute',
        top: offset,
        right: offset,
        minWidth: 16,
        height: 16,
        borderRadius: 16,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: color,
      }}
    >
      <BaseText size={quantity > 9 ? 9 : 'size12'} weight="medium" color="white" allowFontScaling={false}>
        {quantity}
      </BaseText>
    </Box>
  )
}
