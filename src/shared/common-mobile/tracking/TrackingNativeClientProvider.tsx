import { useLayoutEffect, useMemo, type ReactNode } from 'react'
import { analytics, type AnalyticsCall } from '@/platform/analytics'
import { setting } from '@/platform/settings'
import { Logger } from '@/foundation/logger'
import { neededContext } from '@/foundation/neededContext'
import { redact } from '@/foundation/redact'
import { scrub } from '@/foundation/scrub'
import { onSignOut } from '@/foundation/signOut'
import { useCountryApp } from '../app/CountryApp'
import { defaultIntegrations, routeCall } from './customerIoRouting'
import type { TrackingData, TrackingEvent } from './TrackingProvider'

onSignOut(() => analytics.reset())

function createClient(isLimited: boolean) {
  function send(call: AnalyticsCall, options?: TrackingEvent['options']) {
    for (const routed of routeCall(call, { isLimited, ...options })) analytics.send(routed)
  }
  return {
    identify(userId: string | undefined, traits: TrackingData) {
      Logger.debug('👣 Tracking user properties (identify)', scrub(traits))
      send({ type: 'identify', userId, traits: scrub(traits) })
    },
    track({ name, properties = {}, options }: TrackingEvent) {
      const props = options?.keepAddresses ? redact(properties) : scrub(properties)
      Logger.debug('👣 Tracking event', { name, props })
      send({ type: 'track', event: name, properties: props }, options)
    },
    screen: (name: string, properties: TrackingData) =>
      send({ type: 'screen', name: scrub(name), properties: scrub(properties) }),
  }
}

const [AnalyticsContext, useAnalytics] = neededContext<ReturnType<typeof createClient>>(
  'useAnalytics needs a TrackingNativeClientProvider',
)
/** For identifying a member and for screens that aren't routes. Events go through `useTracking`. */
export { useAnalytics }

export function TrackingNativeClientProvider({ children }: { children: ReactNode }) {
  const { country, tracking } = useCountryApp()
  const source = tracking.analyticsCountry ?? country
  const isLimited = tracking.limitCustomerIoDestination ?? false
  const client = useMemo(() => createClient(isLimited), [isLimited])

  // A layout effect, so that the source is chosen before the effects of the screens send anything.
  useLayoutEffect(() => {
    analytics
      .start({
        writeKey: setting('SEGMENT_WRITE_KEY', { country: source }),
        integrations: defaultIntegrations(isLimited),
      })
      .catch((error) => Logger.warn('Could not start analytics', { error }))
  }, [source, isLimited])

  return <AnalyticsContext value={client}>{children}</AnalyticsContext>
}
