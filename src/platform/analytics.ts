import type { SegmentClient, SegmentEvent } from '@segment/analytics-react-native'
import { afterFirstFrame, lazyKit } from './lazyKit'

type Data = Record<string, unknown>

/** Switches Segment's destinations by name; "All" stands for those that aren't named. */
export type Integrations = Record<string, boolean>

export type AnalyticsCall = { integrations?: Integrations } & (
  | { type: 'identify'; userId?: string; traits: Data }
  | { type: 'track'; event: string; properties: Data }
  | { type: 'screen'; name: string; properties: Data }
)

export interface AnalyticsSource {
  writeKey?: string
  /** For the events that the kit makes itself, such as "Application Opened". */
  integrations: Integrations
}

export interface Analytics {
  /** Takes the place of the source that was started before. */
  start(source: AnalyticsSource): Promise<unknown>
  send(call: AnalyticsCall): void
  /** Forgets the member's id and traits. */
  reset(): unknown
}

const segment = lazyKit<SegmentClient>()

export const analytics: Analytics = {
  start: ({ writeKey, integrations }) =>
    segment.start(async (previous) => {
      void previous?.flush().then(() => previous.cleanup())
      if (!writeKey) return undefined
      await afterFirstFrame()
      const { startSegment } = await import('./analyticsKit')
      return startSegment(writeKey, integrations)
    }),
  send: (call) => void segment.call((client) => client.process(call as SegmentEvent)),
  reset: () => segment.call((client) => client.reset()),
}
