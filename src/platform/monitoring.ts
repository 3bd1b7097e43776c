import type * as Datadog from '@datadog/mobile-react-native'
import { appState } from './appState'
import { afterFirstFrame, lazyKit } from './lazyKit'

/** Gives a copy that is fit to leave the phone. It is for what a kit gathers by itself: addresses, uncaught errors. */
export type Scrub = <Value>(value: Value) => Value

export interface MonitoringOptions {
  clientToken?: string
  applicationId?: string
  /** In percent. */
  sessionSampleRate: number
  /** Requests to this domain are traced through to the server. */
  firstPartyHost?: string
  attributes: Record<string, string>
  scrub: Scrub
}

export interface Monitoring {
  /** Resolves to false when the settings are missing. */
  start(options: MonitoringOptions): Promise<boolean>
  log(level: 'info' | 'warn' | 'error', message: string, context?: object): void
  setUser(id?: string): void
  /** Without a name, no view is open any more. */
  setView(name?: string): void
}

const datadog = lazyKit<typeof Datadog>()
let view: string | undefined

async function initialize(clientToken: string, applicationId: string, options: MonitoringOptions) {
  const { sessionSampleRate, firstPartyHost, scrub } = options
  await afterFirstFrame()
  const kit = await import('@datadog/mobile-react-native')
  const { DdRum, PropagatorType } = kit

  // The kit's resource mapper never sees the address, so this is the only place to clean it.
  const { startResource } = DdRum
  DdRum.startResource = (key, method, url, ...rest) => startResource(key, method, scrub(url), ...rest)

  const propagatorTypes = [PropagatorType.DATADOG, PropagatorType.TRACECONTEXT]
  const configuration = new kit.CoreConfiguration(clientToken, 'production', kit.TrackingConsent.GRANTED, {
    site: 'EU',
    logsConfiguration: {},
    rumConfiguration: {
      applicationId,
      sessionSampleRate,
      trackInteractions: true,
      // A label may be a member's name or a treatment.
      useAccessibilityLabel: false,
      trackResources: true,
      trackFetchResources: true,
      resourceTraceSampleRate: 100,
      firstPartyHosts: firstPartyHost ? [{ match: firstPartyHost, propagatorTypes }] : [],
      trackErrors: true,
      errorEventMapper: scrub,
      nativeCrashReportEnabled: false,
      longTaskThresholdMs: 300,
    },
  })
  await kit.DdSdkReactNative.initialize(configuration)

  // Time in the background isn't time spent on a view.
  appState.onChange((state) => {
    if (view && state === 'background') void DdRum.stopView(view)
  })
  appState.onReturn(() => view && void DdRum.startView(view, view))
  return kit
}

export const monitoring: Monitoring = {
  start: (options) =>
    datadog.start(async (running) => {
      const { clientToken, applicationId, attributes } = options
      // The kit starts once per process: another country only changes the attributes.
      const kit =
        running ??
        (clientToken && applicationId ? await initialize(clientToken, applicationId, options) : undefined)
      await kit?.DdSdkReactNative.addAttributes(attributes)
      return kit
    }),
  log: (level, message, context) => void datadog.call(({ DdLogs }) => DdLogs[level](message, context)),
  setUser: (id) =>
    void datadog.call(({ DdSdkReactNative: sdk }) => (id ? sdk.setUserInfo({ id }) : sdk.clearUserInfo())),
  setView: (name) =>
    void datadog.call(async ({ DdRum }) => {
      const previous = view
      view = name
      if (name) await DdRum.startView(name, name)
      else if (previous) await DdRum.stopView(previous)
    }),
}
