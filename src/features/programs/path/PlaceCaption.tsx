import { BaseText, Box, type Sx } from '@/design-system'

interface Props {
  name: string
  tileSize: number
  /** At the right of its tile, since the line runs on below. */
  isBeside?: boolean
  isDarkTheme?: boolean
}

/** Wider than its tile, so that most titles fit on one line. */
const below: Sx = { width: 128, marginTop: '$px16' }
const beside = (tileSize: number): Sx => ({
  position: 'absolute',
  left: tileSize / 2 + 24,
  bottom: 0,
  width: 112,
  height: tileSize,
  justifyContent: 'center',
})

export const PlaceCaption = ({ name, tileSize, isBeside, isDarkTheme }: Props) => (
  <Box sx={isBeside ? beside(tileSize) : below}>
    <BaseText
      size="size14"
      weight="medium"
      align={isBeside ? 'left' : 'center'}
      numberOfLines={2}
      maxFontSizeMultiplier={1.2}
      color={isDarkTheme ? 'white' : 'grey800'}
    >
      {name}
    </BaseText>
  </Box>
)
