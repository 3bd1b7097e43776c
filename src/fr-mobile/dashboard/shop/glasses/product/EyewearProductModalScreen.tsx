import { useRef } from 'react'
import { useWindowDimensions, type ScrollView } from 'react-native'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { Box, Screen, useReducedMotion, VStack } from '@/design-system'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useFrame } from '../../../../shopping/glasses/useFrame'
import type { FrScreen } from '../../../../typed'
import { BAR_HEIGHT, PinnedHeader } from '../../products/page/PinnedHeader'
import { pictureSizeIn } from '../../products/page/pictures'
import { useGlassesCatalogue } from '../catalogue/useGlassesCatalogue'
import { EyewearFrameTestimonials } from './EyewearFrameTestimonials'
import { EyewearProductAlternatives } from './EyewearProductAlternatives'
import { EyewearProductDetails } from './EyewearProductDetails'
import { EyewearProductTitle } from './EyewearProductTitle'
import { EyewearProductVisual } from './EyewearProductVisual'
import { Footer } from './Footer'
import { useFrameTestimonials } from './useFrameTestimonials'
import { useScrollViewScrollingTracking } from './useScrollViewScrollingTracking'

type Props = FrScreen<'EyewearProductModal'>

export default function EyewearProductModalScreen(props: Props) {
  const { frame, query } = useFrame(props.route.params.frameId)
  return frame ? <FramePage {...props} frame={frame} /> : <PendingPage queries={[query]} mayBeGone />
}

function FramePage({ navigation, route, frame }: Props & { frame: EyewearFrame }) {
  const { adultGroups, kidGroups, campaignsByFrameId } = useGlassesCatalogue()
  const alternatives = (frame.forKid ? kidGroups : adultGroups)[frame.groupCode ?? ''] ?? [frame]
  const forKid = frame.forKid || Boolean(route.params.forKid)
  const canTryOn = useFeatureFlags().isEnabled('eyewear_vto') && Boolean(frame.vtoId)
  const tryOn = canTryOn ? () => navigation.navigate('EyewearVTOModal', { frameId: frame.id }) : undefined

  const pictureSize = pictureSizeIn(useWindowDimensions())
  const { onScroll } = useScrollViewScrollingTracking({ name: 'eyewear_product', content: frame.code })
  const testimonials = useFrameTestimonials(frame)
  const testimonialsTop = useRef(0)
  const scrollView = useRef<ScrollView>(null)
  const animated = !useReducedMotion()
  const showTestimonials = () =>
    scrollView.current?.scrollTo({ y: testimonialsTop.current - BAR_HEIGHT, animated })

  return (
    <Screen.Container backgroundColor="white">
      <PinnedHeader
        title={frame.name}
        fadesIn={[pictureSize.height - BAR_HEIGHT, pictureSize.height]}
        rightItem={<Screen.BackButton visual="Close" />}
      />
      <Screen.ScrollView edges={[]} scrollRef={scrollView} onScroll={onScroll}>
        <EyewearProductVisual key={frame.id} frame={frame} size={pictureSize} onTryOn={tryOn} />
        <VStack gap="$px24" sx={{ padding: '$px16' }}>
          <EyewearProductTitle
            frame={frame}
            forKid={forKid}
            testimonials={testimonials}
            onRatingPress={showTestimonials}
          />
          <EyewearProductAlternatives
            alternatives={alternatives}
            frame={frame}
            onPress={({ id }) => navigation.setParams({ frameId: id })}
          />
          <EyewearProductDetails frame={frame} campaign={campaignsByFrameId[frame.id]?.[0]} forKid={forKid} />
        </VStack>
        <Box
          onLayout={({ nativeEvent }) => {
            testimonialsTop.current = nativeEvent.layout.y
          }}
          sx={{ paddingHorizontal: '$px16', paddingTop: '$px40', paddingBottom: '$px24' }}
        >
          {testimonials.isOffered && <EyewearFrameTestimonials key={frame.id} {...testimonials} />}
        </Box>
      </Screen.ScrollView>
      <Footer
        frame={frame}
        forKid={forKid}
        onTryOn={tryOn}
        onCheckout={() =>
          navigation.navigate('EyewearCheckout', { frameCode: frame.code, frameId: frame.id, forKid })
        }
      />
    </Screen.Container>
  )
}
