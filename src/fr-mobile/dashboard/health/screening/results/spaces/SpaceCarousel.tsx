import { useRef } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { useReducedMotion } from '@/design-system'
import { inBrowser } from '@/shared/common-mobile/screens/useSnappingRow'
import type { ScoredCategoryId } from '../../survey/types'
import { Dots } from './Dots'
import { SpaceCard } from './SpaceCard'
import type { SpaceOffer } from './spaceOffers'

/** What shows of the cards beside the one in the middle. */
const MARGINS = 43
const WIDEST_CARD = 420
const LEAST_HEIGHT = 470

interface Props {
  offers: readonly SpaceOffer[]
  /** The category that the recommendation is about. */
  category: ScoredCategoryId
  index: number
  onIndexChange(index: number): void
  onPress(offer: SpaceOffer): void
}

export function SpaceCarousel({ offers, category, index, onIndexChange, onPress }: Props) {
  const { width } = useWindowDimensions()
  const animated = !useReducedMotion()
  const list = useRef<ScrollView>(null)
  const cardWidth = Math.min(width - MARGINS, WIDEST_CARD)
  const goTo = (place: number) => list.current?.scrollTo({ x: place * cardWidth, animated })

  return (
    <>
      <ScrollView
        ref={list}
        horizontal
        snapToInterval={cardWidth}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          const nearest = Math.round(contentOffset.x / cardWidth)
          onIndexChange(Math.min(Math.max(nearest, 0), offers.length - 1))
        }}
        style={inBrowser({ scrollSnapType: 'x mandatory' })}
        // The first and the last card rest in the middle too.
        contentContainerStyle={{ paddingHorizontal: (width - cardWidth) / 2 }}
      >
        {offers.map((offer, place) => (
          <View
            key={offer.space.slug}
            // A browser leaves a button that the keyboard reaches where it is when its edge shows.
            onFocus={() => goTo(place)}
            style={[
              { width: cardWidth, minHeight: LEAST_HEIGHT, paddingHorizontal: 4, paddingBottom: 20 },
              inBrowser({ scrollSnapAlign: 'center' }),
            ]}
          >
            <SpaceCard offer={offer} category={category} onPress={() => onPress(offer)} />
          </View>
        ))}
      </ScrollView>
      <Dots names={offers.map(({ space }) => space.title)} index={index} onPress={goTo} />
    </>
  )
}
