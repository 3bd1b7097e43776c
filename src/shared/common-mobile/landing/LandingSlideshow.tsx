/*
 * Lays the pages side by side in a row and shifts it by one full width for each step. A press on a
 * page's button goes through `moveTo`, which moves the row, tracks the step and tells the parent
 * either the new position or that the end is reached.
 */
import { useState } from 'react'
import { MotionView } from '@/design-system'
import { useTracking } from '../tracking/TrackingProvider'
import { LandingSlide, type LandingPage } from './LandingSlide'

/**
 * Exported because no move leads to position 0: whoever opens the slideshow reports the first
 * slide.
 */
export const slideShown = (position: number) => ({
  name: 'carousel_scrolled',
  properties: { carousel_name: 'landing', carousel_position: position },
})

interface LandingSlideshowProps {
  pages: LandingPage[]
  isShown: boolean
  onPageChanged(position: number): void
  onEnd(): void
  /** The last page slides away too. */
  endsWithEmptyPage?: boolean
}

export function LandingSlideshow(props: LandingSlideshowProps) {
  const { pages, isShown, onPageChanged, onEnd, endsWithEmptyPage = true } = props
  const { trackEvent } = useTracking()
  // Lives as long as the component is mounted, so hiding the slideshow keeps the page and only a
  // new mount starts at 0.
  const [position, setPosition] = useState(0)

  function moveTo(next: number) {
    // A second press can still reach a page that is sliding away.
    if (next !== position + 1) return
    // With two pages, the second press asks for position 2. If an empty page is allowed, the row
    // moves to -200% and leaves nothing in view; otherwise the last page stays. The slideshow ends
    // in both cases.
    if (next < pages.length || endsWithEmptyPage) setPosition(next)
    if (next < pages.length) {
      trackEvent(slideShown(next))
      onPageChanged(next)
    } else {
      trackEvent({ name: 'carousel_ended', properties: { carousel_name: 'landing' } })
      onEnd()
    }
  }

  return (
    <MotionView
      style={{
        flexDirection: 'row',
        transform: [{ translateX: `${-100 * position}%` }],
        transitionProperty: 'transform',
        transitionDuration: 300,
      }}
    >
      {pages.map((page, index) => (
        <LandingSlide
          key={index}
          page={page}
          isShown={isShown && index === position}
          onNext={() => moveTo(index + 1)}
        />
      ))}
    </MotionView>
  )
}
