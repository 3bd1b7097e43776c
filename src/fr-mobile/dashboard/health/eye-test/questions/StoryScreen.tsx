import { useWindowDimensions } from 'react-native'
import { Box, Emoji, isSmallScreen, mediumScreen, Plimsy, StorySlideshow, TextButton } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useStoryReport } from '../../../../tracking/useStoryReport'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { TextStoryLayout } from './TextStoryLayout'

const look = { backgroundColor: 'action300' } as const
const color = 'action900'

/** How the test goes, told in a quarter of a minute. */
export default function StoryScreen() {
  const t = useT()
  const { trackEvent } = useTracking()
  const { restart: close } = useAcuityContext()
  const { width } = useWindowDimensions()

  const variant = isSmallScreen ? 'h4' : 'h3'
  const slides = [
    {
      duration: 2500,
      content: (
        <TextStoryLayout
          {...look}
          alignment="middle-left"
          textBlocks={[
            { text: t('eyecare:eyecareAcuityStory.title'), variant: isSmallScreen ? 'h3' : 'h2', color },
          ]}
        />
      ),
    },
    {
      duration: 2500,
      content: (
        <TextStoryLayout
          {...look}
          textBlocks={[{ text: t.rich('eyecare:eyecareAcuityStory.slide1'), variant, color }]}
        />
      ),
    },
    {
      duration: 3000,
      content: (
        <TextStoryLayout
          {...look}
          textBlocks={[{ text: t.rich('eyecare:eyecareAcuityStory.slide2'), variant, color }]}
        />
      ),
    },
    {
      duration: 6000,
      content: (
        <>
          <TextStoryLayout
            {...look}
            textBlocks={[
              {
                text: t.rich('eyecare:eyecareAcuityStory.conclusion'),
                variant: width <= mediumScreen ? 'h5' : 'h4',
                color,
              },
            ]}
          />
          <Mascot />
        </>
      ),
    },
  ]

  const reportSlide = useStoryReport('eyecare_acuity_story', slides.length)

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
