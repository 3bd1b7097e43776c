interface Tracked {
  name: string
  /** Another one is counted anew. */
  content?: string
}

/** Tells analytics how far down a page is read. */
export function useScrollViewScrollingTracking(_: Tracked) {
  return { onScroll: (_seen: { scrollPercent: number }) => {} }
}
