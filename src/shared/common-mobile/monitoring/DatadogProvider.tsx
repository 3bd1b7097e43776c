import { useEffect, useLayoutEffect, type ReactNode } from 'react'
import { device } from '@/platform/device'
import { monitoring } from '@/platform/monitoring'
import { addLogSink, Logger } from '@/foundation/logger'
import { scrub } from '@/foundation/scrub'
import { onSignOut } from '@/foundation/signOut'
import { useCountryApp } from '../app/CountryApp'
import { useConfig } from '../config/ConfigProvider'

// A country that wants its members known to Datadog calls `monitoring.setUser` itself.
onSignOut(() => monitoring.setUser(undefined))
addLogSink((level, message, context) => monitoring.log(level, message, context))

export function DatadogProvider({ children }: { children: ReactNode }) {
  const { country } = useCountryApp()
  const { DATADOG_MOBILE_CLIENT_TOKEN: clientToken, DATADOG_RUM, MAIN_DOMAIN: firstPartyHost } = useConfig()
  const { APP_ID: applicationId, SAMPLE_RATE: sessionSampleRate } = DATADOG_RUM.MOBILE

  // A layout effect, so that what the effects of the children log is kept for the kit.
  useLayoutEffect(() => {
    const attributes = { country, bundleId: device.bundleId }
    monitoring
      .start({ clientToken, applicationId, sessionSampleRate, firstPartyHost, attributes, scrub })
      .then(
        (isStarted) => isStarted && Logger.debug('Datadog initialized'),
        (error) => Logger.warn('Could not start Datadog', { error }),
      )
  }, [country, clientToken, applicationId, sessionSampleRate, firstPartyHost])

  useEffect(() => () => monitoring.setView(undefined), [])

  return children
}
