/*
 * Tells how the test goes in four timed slides that can be skipped. Each slide is built by `page`,
 * and the last one adds the mascot below its words. Running to the end and skipping both leave
 * through the context's `restart`, but only skipping sends a click event from here.
 */
import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { Box, Emoji, isSmallScreen, mediumScreen, Plimsy, StorySlideshow, TextButton } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useStoryReport } from '../../../../tracking/useStoryReport'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { TextStoryLayout, type TextVariant } from './TextStoryLayout'

const color = 'action900'

/** How the test goes, told in a quarter of a minute. */
export default function StoryScreen() {
  const t = useT()
  const { trackEvent } = useTracking()
  const { restart: close } = useAcuityContext()
  const { width } = useWindowDimensions()

  // A plain function and not a component, so it can be called inside the slide list; without an
  // alignment the layout's own default applies.
  const page = (text: ReactNode, variant: TextVariant, alignment?: 'middle-left') => (
    <TextStoryLayout
      backgroundColor="action300"
      alignment={alignment}
      textBlocks={[{ text, variant, color }]}
    />
  )
  const usual = isSmallScreen ? 'h4' : 'h3'
  // Durations are in milliseconds: 2500 + 2500 + 3000 + 6000 makes 14 s.
  const slides = [
    {
      duration: 2500,
      content: page(t('eyecare:eyecareAcuityStory.title'), isSmallScreen ? 'h3' : 'h2', 'middle-left'),
    },
    { duration: 2500, content: page(t.rich('eyecare:eyecareAcuityStory.slide1'), usual) },
    { duration: 3000, content: page(t.rich('eyecare:eyecareAcuityStory.slide2'), usual) },
    {
      duration: 6000,
      content: (
        <>
          {page(t.rich('eyecare:eyecareAcuityStory.conclusion'), width <= mediumScreen ? 'h5' : 'h4')}
          <Mascot />
        </>
      ),
    },
  ]

  // Takes the number of slides from the list, so adding one needs no change here.
  const reportSlide = useStoryReport('eyecare_acuity_story', slides.length)

  // The event goes out before closing, while the story is still on screen.
  function skip() {
    trackEvent({ name: 'button_clicked', properties: { name: 'eyecare_acuity_story_skip' } })
    close()
  }
  return (
    <StorySlideshow items={slides} onSlideChange={reportSlide} onComplete={close}>
      <Box sx={{ alignSelf: 'flex-end', padding: '$px16' }}>
        <TextButton size="lg" color={color} onPress={skip}>
          {t('eyecare:eyecareAcuityStory.skip')}
        </TextButton>
      </Box>
    </StorySlideshow>
  )
}

/** It rises from the lower edge with its idea. */
function Mascot() {
  const { width, height } = useWindowDimensions()
  // Never wider than the window nor taller than half of it: 390 by 844 gives 390, and 844 by 390
  // gives 195.
  const size = Math.min(width, height / 2)
  return (
    <Box
      aria-hidden
      sx={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: isSmallScreen ? -45 : 0,
        alignItems: 'center',
        pointerEvents: 'none',
      }}
    >
      <Emoji visual="💡" size="size64" />
      <Plimsy color="white" expression="glasses" size={size} />
    </Box>
  )
}
