import type { RefObject } from 'react'

interface PlainScroller {
  scrollTo(to: { y: number; animated?: boolean }): void
  scrollToEnd(): void
}
interface ListScroller {
  scrollToOffset(to: { offset: number; animated?: boolean }): void
  scrollToEnd(): void
}
interface SectionScroller {
  getScrollResponder(): PlainScroller | undefined
}

export type Scroller = PlainScroller | ListScroller | SectionScroller
export type ScrollRef = RefObject<Scroller | null>

const scrollerOf = ({ current }: ScrollRef) =>
  current && ('scrollToEnd' in current ? current : current.getScrollResponder())

/** Like its two siblings, it does nothing while no scroll view is mounted. */
export function scrollToOffset(ref: ScrollRef, offset: number, animated = true) {
  const scroller = scrollerOf(ref)
  if (scroller && 'scrollToOffset' in scroller) scroller.scrollToOffset({ offset, animated })
  else scroller?.scrollTo({ y: offset, animated })
}

export const scrollToTop = (ref: ScrollRef, animated = true) => scrollToOffset(ref, 0, animated)
export const scrollToEnd = (ref: ScrollRef) => scrollerOf(ref)?.scrollToEnd()
