import { useNavigation } from '@react-navigation/native'
import { useState, type ReactNode } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Box, colors, Screen, StorySlideshow, withAlpha } from '@/design-system'
import { useStoryReport } from '../../../../tracking/useStoryReport'
import { Slide, type SlideProps } from './Slide'

const progressStyle = {
  progressBar: { backgroundColor: withAlpha(colors.black, 0.4) },
  progress: { backgroundColor: withAlpha(colors.black, 0.6) },
}

interface Props {
  /** What analytics calls it. */
  id: string
  slides: readonly SlideProps[]
  /** What there is to press on the last slide. */
  children: ReactNode
}

/** A full-screen story about glasses, in slides of six seconds. */
export function Story({ id, slides, children }: Props) {
  const navigation = useNavigation()
  const close = () => navigation.goBack()
  const { bottom } = useSafeAreaInsets()
  const [index, setIndex] = useState(0)
  const reportSlide = useStoryReport(id, slides.length)

  function follow(next: number) {
    setIndex(next)
    reportSlide(next)
  }
  return (
    <Box sx={{ flex: 1, backgroundColor: 'action50' }}>
      <StorySlideshow
        items={slides.map((slide) => ({ content: <Slide {...slide} /> }))}
        defaultDuration={6000}
        pauseOnLastItem
        progressStyle={progressStyle}
        onSlideChange={follow}
        onComplete={close}
      >
        <Box sx={{ alignSelf: 'flex-end', padding: '$px16' }}>
          <Screen.BackButton visual="Close" onPress={close} />
        </Box>
      </StorySlideshow>
      {/* Within a slide it would lie under what takes the taps. */}
      {index === slides.length - 1 && (
        <Box sx={{ position: 'absolute', left: 16, right: 16, bottom: Math.max(bottom, 16) }}>{children}</Box>
      )}
    </Box>
  )
}
