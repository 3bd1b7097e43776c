import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { HeadingNext, HStack, PressArea, Strike, Text, VStack } from '@/design-system'
import { isDefined } from '@/foundation/isDefined'
import { costLabel, useGlassesPrice } from '../../../../shopping/glasses/useGlassesPrice'
import { formatShopPrice } from '../../../../shopping/price'
import { useT } from '../../../../typed'
import { EyewearFrameFavoriteToggle } from '../frame/EyewearFrameFavoriteToggle'
import { Rating } from '../frame/Rating'
import type { FrameTestimonials } from './useFrameTestimonials'

interface Props {
  frame: EyewearFrame
  /** Chosen for a child. */
  forKid: boolean
  testimonials: FrameTestimonials
  onRatingPress(): void
}

export const EyewearProductTitle = ({ frame, forKid, testimonials, onRatingPress }: Props) => (
  <VStack gap="$px4">
    <HStack gap="$px8" sx={{ alignItems: 'center' }}>
      <HeadingNext level="h1" size="md" sx={{ flex: 1 }}>
        {frame.name}
      </HeadingNext>
      <EyewearFrameFavoriteToggle frame={frame} size="size32" />
    </HStack>
    <Price listed={frame.price} forKid={forKid} />
    {testimonials.isOffered && <Stars {...testimonials} onPress={onRatingPress} />}
  </VStack>
)

function Price({ listed, forKid }: { listed: number | null | undefined; forKid: boolean }) {
  const t = useT()
  const offer = useGlassesPrice({ forKid })
  if (!offer?.isFree) return offer?.from ? <Text>{costLabel(offer, t)}</Text> : null
  const { names } = offer
  const price = formatShopPrice(0)
  const own = t.rich(
    names ? 'eyewear:product.priceForSome' : 'eyewear:product.priceWithKivo',
    { strong: <Text weight="medium" /> },
    { price, names },
  )
  if (!isDefined(listed)) return <Text>{own}</Text>
  const usualPrice = formatShopPrice(listed)
  return (
    // A struck price would be read like any other.
    <Text
      role="img"
      aria-label={t('shop:common.reducedPrice', { price: names ? costLabel(offer, t) : price, usualPrice })}
    >
      <Strike color="grey700">{usualPrice}</Strike>
      {'  '}
      {own}
    </Text>
  )
}

/** Its place is kept until the first rating is there. */
function Stars({
  rating,
  count,
  onPress,
}: Pick<FrameTestimonials, 'rating' | 'count'> & { onPress(): void }) {
  const t = useT()
  const isShown = count > 0
  return (
    <PressArea
      disabled={!isShown}
      aria-hidden={!isShown}
      hitSlop={10}
      onPress={onPress}
      sx={{ flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'center', gap: '$px8' }}
      style={{ opacity: isShown ? 1 : 0, transitionDuration: isShown ? 100 : 0 }}
    >
      <Rating rating={rating} size="size16" />
      <Text size="size14" color="grey700">
        {t('eyewear:frameTestimonials.count', { count })}
      </Text>
    </PressArea>
  )
}
