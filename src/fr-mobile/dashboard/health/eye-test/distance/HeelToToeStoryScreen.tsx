/*
 * Explains the heel-to-toe way in a slideshow whose last slide is a film. The first two slides
 * advance by the slideshow's own timing. On the third, the progress bar is paused until the film
 * reports its length, and then runs for just as long. The end of the film and the skip button both
 * lead on through `finish`.
 */
import { useRef, useState, type ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import {
  BaseText,
  Box,
  Button,
  colors,
  StorySlideshow,
  withAlpha,
  type StorySlideshowHandle,
} from '@/design-system'
import { useStoryReport } from '../../../../tracking/useStoryReport'
import { useT } from '../../../../typed'
import { useAcuityContext } from '../context'
import { SetupPicture } from './SetupPicture'
import { TutorialFilm } from './TutorialFilm'

const progressStyle = {
  progressBar: { backgroundColor: withAlpha(colors.grey300, 0.5) },
  progress: { backgroundColor: colors.action500 },
}

/** Two pictures and a film, in place of the page on shoes. */
export default function HeelToToeStoryScreen() {
  const t = useT()
  const { goOn } = useAcuityContext()
  const { width } = useWindowDimensions()
  const story = useRef<StorySlideshowHandle>(null)
  // Stays 0 until the film starts, as its length isn't known before.
  const [filmSeconds, setFilmSeconds] = useState(0)
  const finish = () => goOn('AcuityHeelToToeStory')

  // The length is set before the bar resumes: a film of 12 seconds gives the last slide a duration
  // of 12000 ms.
  function startFilm(seconds: number) {
    setFilmSeconds(seconds)
    story.current?.resume()
  }
  // Built anew on each render, which is how the film's length reaches the last slide. That slide
  // also ignores touches, so tapping can't page away from the film.
  const slides = [
    {
      content: (
        <Slide words={t('eyecare:heelToToeStory.phone')}>
          <SetupPicture name="PhoneVertical" width={width / 2} />
        </Slide>
      ),
    },
    {
      content: (
        <Slide words={t('eyecare:heelToToeStory.shoes')}>
          <SetupPicture name="RemoveShoes" width={width / 2} />
        </Slide>
      ),
    },
    {
      duration: filmSeconds * 1000,
      disableTouchEvents: true,
      content: <TutorialFilm onStart={startFilm} onEnd={finish} />,
    },
  ]

  // Takes the number of slides from the list, so adding one keeps the report right.
  const reportSlide = useStoryReport('eyecare_heel_to_toe_story', slides.length)
  // Index 2 is the last of the three slides. It has to stay the film, since `startFilm` is what
  // resumes the bar.
  function follow(index: number) {
    reportSlide(index)
    // The bar waits for the film.
    if (index === slides.length - 1) story.current?.pause()
  }

  return (
    <Box sx={{ flex: 1, backgroundColor: 'white' }}>
      <StorySlideshow
        ref={story}
        items={slides}
        pauseOnLastItem
        progressStyle={progressStyle}
        onSlideChange={follow}
      >
        <Box sx={{ alignSelf: 'flex-end', padding: '$px16' }}>
          <Button size="sm" variant="secondary" onPress={finish}>
            {t('eyecare:eyecareAcuityStory.skip')}
          </Button>
        </Box>
      </StorySlideshow>
    </Box>
  )
}

function Slide({ words, children }: { words: string; children: ReactNode }) {
  return (
    <Box sx={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: '$px32', padding: '$px24' }}>
      <BaseText size="size32" weight="bold" align="center">
        {words}
      </BaseText>
      {children}
    </Box>
  )
}
