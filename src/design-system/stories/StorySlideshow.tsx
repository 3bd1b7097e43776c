import { Fragment, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { PressArea } from '../press/PressArea'
import { Container } from '../screen/Container'
import { useScreenReader } from '../screen/useScreenReader'
import { useInsets, useIsRouteFocused } from '../screen/surroundings'
import { useT } from '../texts/useT'
import { baseNumber } from '../tokens/sizes'
import { StoryBars, type StoryBarsProps } from './StoryBars'
import { useSlideTimer } from './useSlideTimer'

export interface StorySlide {
  content: ReactNode
  /** In milliseconds. */
  duration?: number
  disableTouchEvents?: boolean
}

export interface StorySlideshowHandle {
  pause: () => void
  resume: () => void
  reset: () => void
  goPrev: () => void
  goNext: (byMember?: boolean) => void
}

export interface StorySlideshowProps {
  items: readonly StorySlide[]
  defaultDuration?: number
  looping?: boolean
  /** The last slide waits at its end for a tap. */
  pauseOnLastItem?: boolean
  disableAutoplay?: boolean
  disableTouchEvents?: boolean
  keepCurrentSlideMounted?: boolean
  /** `wasSeenOut`: the story moves on from a slide that the member didn't cut short. */
  onSlideChange?: (index: number, wasSeenOut: boolean) => void
  onSlidePause?: (index: number) => void
  onSlideResume?: (index: number) => void
  /** Going back from the first slide. */
  onBack?: () => void
  onComplete?: (byMember: boolean) => void
  progressStyle?: StoryBarsProps['look']
  style?: StyleProp<ViewStyle>
  /** Drawn under the bars and above the tap zones: a close or a skip button. */
  children?: ReactNode
  ref?: Ref<StorySlideshowHandle>
}

/** A press that lasts longer only pauses. */
const LONGEST_TAP = 300

/** Timed slides: a tap on the left third goes back, one on the rest goes on, and holding pauses. */
export function StorySlideshow({ ref, ...props }: StorySlideshowProps) {
  const { items, defaultDuration = 4000, looping, pauseOnLastItem, disableAutoplay } = props
  const t = useT()
  const topInset = useInsets().top
  const [visit, setVisit] = useState({ index: 0 })
  const [isPaused, setIsPaused] = useState(false)
  const pressedAt = useRef<number>(undefined)

  const last = items.length - 1
  const index = Math.min(visit.index, last)
  const slide = items[index]
  const hasZones = !props.disableTouchEvents && !slide?.disableTouchEvents
  // A screen reader sets its own pace, wherever it has a way to move on.
  const isSelfPaced = useScreenReader() && hasZones
  const autoplay = !disableAutoplay && !isSelfPaced

  function goTo(next: number, wasSeenOut = false) {
    if (!items[next]) return
    props.onSlideChange?.(next, wasSeenOut)
    setVisit({ index: next })
  }

  function setPaused(paused: boolean) {
    if (!autoplay) return
    setIsPaused(paused)
    const report = paused ? props.onSlidePause : props.onSlideResume
    report?.(index)
  }
  const pause = () => setPaused(true)
  const resume = () => setPaused(false)

  function goPrev() {
    if (index > 0) goTo(index - 1)
    else if (looping) goTo(last)
    else props.onBack?.()
  }

  function goNext(byMember = false, isStill = isPaused || !autoplay) {
    if (index < last) goTo(index + 1, !autoplay || !byMember)
    else if (looping) goTo(0)
    else if (pauseOnLastItem && !isStill) pause()
    else props.onComplete?.(byMember)
  }

  useImperativeHandle(ref, () => ({ pause, resume, goPrev, goNext, reset: () => goTo(0) }))
  const progress = useSlideTimer({
    visit,
    duration: slide?.duration ?? defaultDuration,
    autoplay,
    isRunning: useIsRouteFocused() && !isPaused,
    onEnd: goNext,
  })

  function beginPress() {
    pressedAt.current = Date.now()
    pause()
  }

  function tap(direction: 'back' | 'on') {
    const wasHeld = autoplay && Date.now() - (pressedAt.current ?? Infinity) > LONGEST_TAP
    pressedAt.current = undefined
    if (wasHeld) return
    if (direction === 'back') goPrev()
    // The release has just resumed the story, but a tap is judged as made during the pause.
    else goNext(true, true)
  }

  // The first slide's left third can still be held, but there is nothing to name or to reach by a key.
  const leadsBack = index > 0 || looping || props.onBack
  const backLook = leadsBack
    ? { 'aria-label': t('ondrel:StorySlideshow.previous') }
    : { role: null, accessible: false, focusable: false, tabIndex: -1 as const }

  const zone = { onPressIn: beginPress, onPressOut: resume, style: styles.zone }
  return (
    <Container style={[styles.story, props.style]}>
      {/* Whoever can't see it hears each slide. */}
      <View role="status" aria-live="polite" style={styles.story}>
        <Fragment key={props.keepCurrentSlideMounted ? 'kept' : index}>{slide?.content}</Fragment>
      </View>
      {hasZones && (
        <View style={styles.zones}>
          <PressArea {...zone} {...backLook} sx={{ flex: 1 }} onPress={() => tap('back')} />
          <PressArea
            {...zone}
            aria-label={t('ondrel:StorySlideshow.next')}
            sx={{ flex: 2 }}
            onPress={() => tap('on')}
          />
        </View>
      )}
      <View style={[styles.band, { top: Math.max(topInset, 7 * baseNumber) }]}>
        <StoryBars index={index} total={items.length} progress={progress} look={props.progressStyle} />
        {props.children}
      </View>
    </Container>
  )
}

const styles = StyleSheet.create({
  story: { flex: 1 },
  zones: { position: 'absolute', inset: 0, flexDirection: 'row' },
  zone: { outlineOffset: -4 },
  band: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
})
