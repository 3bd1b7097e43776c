import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, Screen, type Expression } from '@/design-system'
import { BaseHeader, HEADER_HEIGHT, type FloatingItem } from '@/shared/common-mobile/header-art/BaseHeader'
import { floatingImages as images } from '@/shared/common-mobile/header-art/floatingImages'
import { placeInWindow, toWindowY } from '@/shared/common-mobile/header-art/toWindow'

const DESIGN: FloatingItem[] = [
  { image: images.landing_pacifier, top: 48, left: 127, amplitudeFactor: 0.7 },
  { image: images.landing_moon, top: 64, left: 265, amplitudeFactor: 0.8 },
  { image: images.landing_lotus, top: 127, left: -17, amplitudeFactor: 0.8 },
  { image: images.landing_heart, top: 272, left: 286, amplitudeFactor: 1 },
  { image: images.landing_carrot, top: 289, left: -79, amplitudeFactor: 1.3 },
]

export const getFloatingItemsLandingOrOnboardingIntroduction = (topInset: number) =>
  placeInWindow(DESIGN, topInset)

interface Props {
  content?: ReactNode
  navLeftItem?: ReactNode
  navRightItem?: ReactNode
  ctas?: ReactNode
  hasFloatingItems?: boolean
  tumbit?: Expression
}

/** The character above, the words at the bottom. Words that don't fit scroll over it, on their own white. */
export function BaseLandingAndOnboardingScreen(props: Props) {
  const { content, navLeftItem, navRightItem, ctas, hasFloatingItems, tumbit } = props
  const { top } = useSafeAreaInsets()
  // The art is scaled to the window, so it is drawn again when that changes.
  useWindowDimensions()
  const floatingItems = hasFloatingItems ? getFloatingItemsLandingOrOnboardingIntroduction(top) : undefined
  return (
    <Screen.Container backgroundColor="white">
      <BaseHeader tumbit={tumbit} floatingItems={floatingItems} />
      <Screen.Nav backgroundColor="transparent" leftItem={navLeftItem} rightItem={navRightItem} />
      <Screen.ScrollView edges={ctas ? [] : ['bottom']} contentContainerStyle={{ flexGrow: 1 }}>
        <Box sx={{ flexGrow: 1, minHeight: toWindowY(HEADER_HEIGHT) - top - 32 }} />
        <Box sx={{ padding: '$px16', backgroundColor: 'white' }}>{content}</Box>
      </Screen.ScrollView>
      {ctas ? <Screen.FixedActionArea noShadow>{ctas}</Screen.FixedActionArea> : null}
    </Screen.Container>
  )
}
