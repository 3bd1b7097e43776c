import { renderHook } from '@testing-library/react-native'
import { TrackingProvider, type TrackingEvent } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useScrollViewScrollingTracking } from './useScrollViewScrollingTracking'

test('each depth is told once, for each content anew', () => {
  const events: TrackingEvent[] = []
  const { result, rerender } = renderHook(
    (content: string) => useScrollViewScrollingTracking({ name: 'page', content }),
    {
      initialProps: 'first',
      wrapper: ({ children }) => (
        <TrackingProvider dispatch={(event) => events.push(event)}>{children}</TrackingProvider>
      ),
    },
  )
  const depthsAfter = (...seen: number[]) => {
    events.length = 0
    for (const scrollPercent of seen) result.current.onScroll({ scrollPercent })
    return events.map(({ properties }) => [properties?.content, properties?.value])
  }
  expect(depthsAfter(0.6, 0.2, 0.6)).toEqual([
    ['first', 25],
    ['first', 50],
  ])
  rerender('second')
  // Shorter than the screen.
  expect(depthsAfter(1.3)).toEqual([25, 50, 75, 100].map((value) => ['second', value]))
})
