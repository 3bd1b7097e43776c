import { Box, HStack, Icon, type BoxProps, type Color, type PictureSize } from '@/design-system'
import { edgeOf } from '@/design-system/pictures/lookUp'
import { formatNumber } from '@/foundation/money'
import { currentLocale } from '@/foundation/texts'
import { useT } from '../../../../typed'

const STARS = [1, 2, 3, 4, 5]

interface Props extends Pick<BoxProps, 'sx'> {
  rating: number | null | undefined
  size?: PictureSize
  /** Stars that it doesn't fill show too. */
  isPadded?: boolean
  colorFill?: Color
  colorEmpty?: Color
}

/** Five stars, of which the rating fills some, to the nearest half. */
export function Rating({ rating, size = 'size24', isPadded = true, ...look }: Props) {
  const t = useT()
  const { colorFill = 'action500', colorEmpty = 'grey200', sx } = look
  const filled = Math.round((rating ?? 0) * 2) / 2
  return (
    <HStack
      role="img"
      accessible
      aria-label={t('eyewear:rating', { rating: formatNumber(filled, currentLocale()) })}
      sx={sx}
    >
      {STARS.map((star) => {
        const isFull = filled >= star
        const isHalf = !isFull && filled > star - 1
        return (
          <Box key={star}>
            {(isFull || isPadded) && (
              <Icon visual="Star" size={size} color={isFull ? colorFill : colorEmpty} />
            )}
            {isHalf && (
              <Box
                sx={{
                  position: isPadded ? 'absolute' : 'relative',
                  width: edgeOf(size) / 2,
                  overflow: 'hidden',
                }}
              >
                <Icon visual="Star" size={size} color={colorFill} />
              </Box>
            )}
          </Box>
        )
      })}
    </HStack>
  )
}
