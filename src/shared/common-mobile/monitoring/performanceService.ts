import type { TrackEvent, TrackingEvent } from '../tracking/TrackingProvider'

// A browser counts from the request of the page. A phone's clock doesn't start with the app, so it says when that was.
const { rnStartupTiming } = performance as { rnStartupTiming?: { startTime?: number | null } }
const startedAt = rnStartupTiming ? (rnStartupTiming.startTime ?? performance.now()) : 0

let track: TrackEvent | undefined
const waiting: TrackingEvent[] = []
const measured = new Set<string>()

/** Each measure is the time since the app started, which only means something the first time. */
function measure(name: string, properties?: { screen_name: string }) {
  if (measured.has(name)) return
  measured.add(name)
  const event = {
    name,
    properties: { ...properties, duration_ms: Math.round(performance.now() - startedAt) },
  }
  if (track) track(event)
  else waiting.push(event)
}

export const performanceService = {
  /** What was measured before there was a way to send it is sent now. */
  setTrackEvent(trackEvent: TrackEvent) {
    track = trackEvent
    for (const event of waiting.splice(0)) trackEvent(event)
  },
  trackApplicationInitialized: () => measure('application_initialized'),
  trackFirstContentfulPaint: (screenName: string) =>
    measure('first_contentful_paint', { screen_name: screenName }),
}
