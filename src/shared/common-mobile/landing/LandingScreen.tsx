/*
 * Greets the visitor with a floating character and, at the foot, either a start button or the ways
 * in. The start button raises a panel of slides over the foot, while the greeting moves up to make
 * room. Two values steer this: the stored `hasSeenLandingSlideshow` decides whether slides are
 * offered, and the local `slidesAreUp` whether the panel is raised. Reaching the end of the slides
 * stores the first, and coming back to the screen resets the second.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native'
import { Box, Button, Heading, MotionView, Screen, Text, type MotionStyle } from '@/design-system'
import { performanceService } from '../monitoring/performanceService'
import { useTracking } from '../tracking/TrackingProvider'
import { useT } from '../typed'
import { LandingPlimsy, type LandingPlimsyHandle } from './LandingPlimsy'
import type { LandingPage } from './LandingSlide'
import { useDisplayLandingSlideshow } from './landingSlice'
import { LandingSlideshow, slideShown } from './LandingSlideshow'
import { outOfReach } from './outOfReach'

const GRADIENTS = [
  'indigo-to-pink-fullscreen',
  'pink-to-blue-fullscreen',
  'orange-to-purple-fullscreen',
] as const
/**
 * Positions count from 0, so this is the fourth page. A shorter slideshow never reports it.
 */
const JUMPS_AT_PAGE = 3

interface LandingScreenProps {
  pages?: LandingPage[]
  /** The ways in. They stand at the foot once the slides have been seen. */
  endPage: ReactNode
  rightItem: ReactNode
  onSlideshowEnd?(): void
  /**
   * Replaces the translated tagline, unless it is empty.
   */
  taglineOverride?: string
  /**
   * Has no default here: when left out, `LandingSlideshow` takes it as true.
   */
  endsWithEmptyPage?: boolean
}

/** The body of every country's "Landing". With slides, its store needs the slice `landing`. */
export function LandingScreen(props: LandingScreenProps) {
  const { pages = [], endPage, rightItem, onSlideshowEnd, taglineOverride, endsWithEmptyPage } = props
  const t = useT()
  const { trackEvent } = useTracking()
  const { height, fontScale } = useWindowDimensions()
  // Without the slice `landing` in the store, the slides count as seen and the ways in show at
  // once.
  const { hasSeenLandingSlideshow, updateHasSeenLandingSlideshow } = useDisplayLandingSlideshow()
  // In large letters, a slide would cover the whole screen.
  const offersSlides = !hasSeenLandingSlideshow && fontScale < 1.5
  // Kept apart from `offersSlides`, which turns false as soon as the slides end. The panel then
  // stays mounted for as long as this is true, so it doesn't vanish in the middle of its last
  // movement.
  const [slidesAreUp, setSlidesAreUp] = useState(false)
  const plimsy = useRef<LandingPlimsyHandle>(null)
  // A window 650 high gets the smaller character but keeps its greeting. At 568 the greeting also
  // fades out behind the slides, and the character rises by 60 instead of 115.
  const isCompact = height < 700
  const slidesCoverGreeting = slidesAreUp && height < 620
  const rise = slidesCoverGreeting ? 60 : 115

  useEffect(() => performanceService.trackFirstContentfulPaint('landing'), [])
  // Lowers the panel whenever the screen gains focus, also after a visit to another screen halfway
  // through the slides. The callback must stay the same between renders, or the effect would run
  // again after `start` and lower the panel at once.
  useFocusEffect(useCallback(() => setSlidesAreUp(false), []))

  // Reports the first slide here, since the slideshow itself only reports the pages it moves to.
  // Once the panel is up, a further press reports nothing.
  function start() {
    if (!slidesAreUp) trackEvent(slideShown(0))
    setSlidesAreUp(true)
  }

  // The slides are marked as seen before the caller is told. The caller may navigate away, and on
  // the way back the foot then holds `endPage`.
  function end() {
    updateHasSeenLandingSlideshow(true)
    onSlideshowEnd?.()
  }

  // The foot and the panel are both mounted while slides are offered, so that each can ease in and
  // out. `outOfReach` gets opposite values for them, which leaves just one of the two usable at a
  // time.
  return (
    <Screen.Container backgroundColor="white" style={styles.screen}>
      <Screen.MultiGradient
        variants={GRADIENTS}
        durationPerVariant={5000}
        transitionDuration={4000}
        animated={useIsFocused()}
      />

      <ScrollView contentContainerStyle={styles.page}>
        {/* In here, so that the character isn't cut off when it rises past the bar. */}
        <Screen.Nav rightItem={rightItem} backgroundColor="transparent" />
        <MotionView
          style={[styles.greeting, eased, { transform: [{ translateY: slidesAreUp ? -rise : 0 }] }]}
        >
          <LandingPlimsy ref={plimsy} compact={isCompact} />
          <MotionView
            style={[eased, { marginTop: isCompact ? 12 : 20, opacity: slidesCoverGreeting ? 0 : 1 }]}
          >
            <Heading variant="md" aria-level={1} textAlign="center" marginBottom={4}>
              {t('commonMobile:landing.headline')}
            </Heading>
            <Text size="$text400" color="grey800" textAlign="center">
              {taglineOverride || t('commonMobile:landing.tagline')}
            </Text>
          </MotionView>
        </MotionView>

        <MotionView
          {...outOfReach(slidesAreUp)}
          style={[eased, { opacity: slidesAreUp ? 0 : 1, pointerEvents: slidesAreUp ? 'none' : 'auto' }]}
        >
          <Screen.FixedContent>
            <Box style={styles.foot}>
              {offersSlides ? (
                <Button size="lg" onPress={start}>
                  {t('commonMobile:landing.cta.start')}
                </Button>
              ) : (
                endPage
              )}
            </Box>
          </Screen.FixedContent>
        </MotionView>
      </ScrollView>

      {(offersSlides || slidesAreUp) && (
        <MotionView
          {...outOfReach(!slidesAreUp)}
          style={[styles.slides, eased, { transform: [{ translateY: slidesAreUp ? '0%' : '100%' }] }]}
        >
          <ScrollView bounces={false} contentContainerStyle={styles.slidesContent}>
            <Screen.FixedContent>
              <LandingSlideshow
                pages={pages}
                isShown={slidesAreUp}
                endsWithEmptyPage={endsWithEmptyPage}
                onPageChanged={(position) => position === JUMPS_AT_PAGE && plimsy.current?.jump()}
                onEnd={end}
              />
            </Screen.FixedContent>
          </ScrollView>
        </MotionView>
      )}
    </Screen.Container>
  )
}

/**
 * Shared by the greeting, the foot and the panel, so that they move and fade in step.
 */
const eased: MotionStyle = { transitionProperty: ['transform', 'opacity'], transitionDuration: 500 }

/**
 * The panel is anchored to the bottom and moved down by its own height while it waits. `overflow`
 * on the screen cuts it off there, and `maxHeight` makes tall slides scroll within the window.
 */
const styles = StyleSheet.create({
  screen: { overflow: 'hidden' },
  page: { flexGrow: 1 },
  greeting: { flexGrow: 1, justifyContent: 'center', padding: 16, pointerEvents: 'box-none' },
  foot: {
    minHeight: 124,
    width: '100%',
    maxWidth: 512,
    alignSelf: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 16,
    paddingBottom: 4,
  },
  slides: { position: 'absolute', left: 0, right: 0, bottom: 0, maxHeight: '100%' },
  slidesContent: { paddingVertical: 4 },
})
