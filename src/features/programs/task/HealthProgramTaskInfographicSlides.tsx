/*
 * Draws an infographic as a row of pictures that is swiped page by page, with a dot below for each
 * slide. Swipes and pressed dots both end in setSlideIndex, which moves the marked dot and tracks
 * the change. The refs hold what scroll handlers must know at once, while the state is there for
 * drawing. A pressed dot changes the index first and scrolls afterwards, and the scroll events it
 * causes are ignored for a short time.
 */
import { useRef, useState } from 'react'
import { ScrollView, useWindowDimensions } from 'react-native'
import type { ExerciseRecord } from '@/api-sdk/content/programExercises'
import { Box, HStack, PressArea, useReducedMotion } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { getExerciseDescription } from '../program/descriptions'
import type { HealthProgram } from '../program/HealthProgram'
import { useProgramTracking } from '../tracking/useProgramTracking'
import { useT } from '../typed'

interface Props {
  program: HealthProgram
  exercise: Extract<ExerciseRecord, { __typename: 'StandaloneInfographicRecord' }>
}

/** While the slides follow a dot that was pressed, what they pass on their way doesn't count. */
const MOVE_MS = 250

export function HealthProgramTaskInfographicSlides({ program, exercise }: Props) {
  const t = useT()
  const { width } = useWindowDimensions()
  // With reduced motion a pressed dot makes the pictures jump to their place instead of gliding
  // there.
  const animated = !useReducedMotion()
  const { trackProgramEvent } = useProgramTracking(program)
  const carousel = useRef<ScrollView>(null)
  // Zero lies so far back that the first swipe counts even if no dot has been pressed.
  const pressedAt = useRef(0)
  const [slideIndex, storeSlideIndex] = useState(0)
  // A second scroll can be heard before the first one is drawn.
  const reached = useRef(0)
  const { id, title, slides } = exercise
  // Spoken numbers begin at one: index 0 of four slides is named with number 1 and count 4.
  const name = (index: number) => t('healthProgram:task.slide', { number: index + 1, count: slides.length })

  function setSlideIndex(index: number) {
    // Compares with the ref, not the state, so repeated scroll events on one slide are tracked
    // once.
    if (index === reached.current) return
    reached.current = index
    storeSlideIndex(index)
    trackProgramEvent({
      name: 'carousel_scrolled',
      properties: { carousel_name: title, carousel_id: id, carousel_position: index },
    })
  }

  function followScroll(offset: number) {
    if (Date.now() - pressedAt.current < MOVE_MS) return
    // Rounds to the nearest slide and keeps within the row when the scroll view bounces past its
    // ends. At a width of 400, an offset of 700 gives 1.75 and so index 2; with three slides, an
    // offset of 1040 gives 3 and is held at 2.
    setSlideIndex(Math.min(Math.max(Math.round(offset / width), 0), slides.length - 1))
  }

  function goTo(index: number) {
    // Leaves before the time is noted, so pressing the dot of the present slide doesn't silence a
    // swipe that follows.
    if (index === reached.current) return
    // Noted before scrollTo, whose events would otherwise be taken for swipes and track the slides
    // in between.
    pressedAt.current = Date.now()
    setSlideIndex(index)
    carousel.current?.scrollTo({ x: index * width, animated })
  }

  return (
    <Box sx={{ gap: '$px8' }}>
      <ScrollView
        ref={carousel}
        role="group"
        // The pictures hold words, which the editors repeat in the description.
        aria-label={[title, getExerciseDescription(exercise)].filter(Boolean).join('. ')}
        tabIndex={0}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={MOVE_MS}
        onScroll={({ nativeEvent }) => followScroll(nativeEvent.contentOffset.x)}
      >
        {slides.map((slide) => (
          <DatoImage
            key={slide.md5}
            image={slide}
            width={width}
            height={width}
            contentFit="contain"
            showBlurHash={false}
          />
        ))}
      </ScrollView>
      <HStack sx={{ justifyContent: 'center' }}>
        {slides.map(({ md5 }, index) => (
          <PressArea
            key={md5}
            aria-label={name(index)}
            aria-current={index === slideIndex}
            onPress={() => goTo(index)}
            sx={{ paddingVertical: '$px16', paddingHorizontal: '$px8' }}
          >
            <Box
              sx={{
                width: 8,
                height: 8,
                borderRadius: 4,
                backgroundColor: index === slideIndex ? 'grey700' : 'grey200',
              }}
            />
          </PressArea>
        ))}
      </HStack>
    </Box>
  )
}
