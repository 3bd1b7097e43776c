import { BaseText, Box, Button, Card, CardCover, Emoji } from '@/design-system'
import { useBerries } from '../../../shopping/berries'
import { useFrNavigation, useT } from '../../../typed'

const MEDIUM_HEIGHT = 212.5

/** How the berries lie on the cover: their left and top edges as shares of it, and their size in points. */
const COVER = [
  [8, 42, 32],
  [24, 14, 48],
  [44, 32, 64],
  [68, 12, 40],
  [82, 46, 32],
] as const

const Cover = ({ ratio }: { ratio: number }) => (
  <Box aria-hidden sx={{ width: '100%', aspectRatio: ratio, backgroundColor: 'yellow100' }}>
    {COVER.map(([left, top, size]) => (
      <Box key={left} sx={{ position: 'absolute', left: `${left}%`, top: `${top}%` }}>
        <Emoji visual="🫐" size={size} />
      </Box>
    ))}
  </Box>
)

/** Tells what berries buy. Nothing without berries. */
export function BerriesCard({ size }: { size: 'md' | 'lg' }) {
  const t = useT()
  const navigation = useFrNavigation()
  if (!useBerries()) return null
  const isLarge = size === 'lg'
  const explain = () => navigation.navigate('ShopBerriesEducationModal')
  return (
    // With a button inside, the card can't be one itself.
    <Card
      role={isLarge ? null : undefined}
      backgroundColor="warning50"
      shadow={isLarge ? 'sm' : 'none'}
      onPress={explain}
      sx={isLarge ? undefined : { height: MEDIUM_HEIGHT }}
    >
      <CardCover>
        <Cover ratio={isLarge ? 2.6 : 1.6} />
      </CardCover>
      <Box sx={{ alignItems: 'center', gap: '$px12', paddingTop: '$px16' }}>
        <BaseText size={isLarge ? '$text400' : '$text300'} weight="medium" align="center">
          {t('shop:berriesCard.title')}
        </BaseText>
        {isLarge && (
          <Button size="sm" variant="secondary" onPress={explain}>
            {t('shop:berriesCard.cta')}
          </Button>
        )}
      </Box>
    </Card>
  )
}
