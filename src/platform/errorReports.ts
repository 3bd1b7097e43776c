import type * as Sentry from '@sentry/react-native'
import { afterFirstFrame, lazyKit } from './lazyKit'
import type { Scrub } from './monitoring'

type Context = Record<string, unknown>

export interface ErrorReportOptions {
  dsn?: string
  /** From 0 to 1. */
  tracesSampleRate: number
  country: string
  scrub: Scrub
}

export interface ErrorReports {
  start(options: ErrorReportOptions): Promise<unknown>
  setUser(id?: string): void
  /** Goes along with the next report. */
  addBreadcrumb(level: 'info' | 'warning', message: string, context?: Context): void
  /** An `error` in the context gives the report its stack. */
  report(message: string, context?: Context): void
  /** Times the transitions of this navigation container. */
  watchNavigation(container: object): void
  /** Really crashes the app, so that staff can check that such a crash is reported. */
  nativeCrash(): void
}

const sentry = lazyKit<{
  kit: typeof Sentry
  navigation: ReturnType<typeof Sentry.reactNavigationIntegration>
}>()

// iOS would record each request's address natively, where nothing cleans it.
const nativeOptions = { enableNetworkBreadcrumbs: false }

export const errorReports: ErrorReports = {
  start: ({ dsn, tracesSampleRate, country, scrub }) =>
    sentry.start(async (running) => {
      if (!dsn) return running
      await afterFirstFrame()
      const kit = await import('@sentry/react-native')
      const navigation = kit.reactNavigationIntegration()
      // The kit's own bookkeeping holds live objects and isn't sent.
      const scrubEvent = <Event extends Sentry.Event>({ sdkProcessingMetadata, ...event }: Event) =>
        ({ ...scrub(event), sdkProcessingMetadata }) as Event
      kit.init({
        ...nativeOptions,
        dsn,
        tracesSampleRate,
        environment: 'prod',
        integrations: [navigation],
        beforeSend: scrubEvent,
        beforeSendTransaction: scrubEvent,
        // The console may hold whole records; what is worth keeping comes through addBreadcrumb.
        beforeBreadcrumb: (breadcrumb) => (breadcrumb.category === 'console' ? null : scrub(breadcrumb)),
      })
      kit.setTag('country', country)
      return { kit, navigation }
    }),
  setUser: (id) =>
    void sentry.call(({ kit }) => {
      kit.setUser(id ? { id } : null)
      // Or the next member's report would tell what this one did.
      if (!id) kit.getIsolationScope().clearBreadcrumbs()
    }),
  addBreadcrumb: (level, message, data) =>
    void sentry.call(({ kit }) => kit.addBreadcrumb({ level, message, data })),
  report: (message, context) =>
    void sentry.call(({ kit }) => {
      const { name = 'Error', message: cause, stack } = (context?.error ?? {}) as Partial<Error>
      if (stack)
        kit.captureException(Object.assign(new Error(cause), { name, stack }), {
          extra: { message, ...context },
        })
      else kit.captureMessage(message, { level: 'error', extra: context })
    }),
  watchNavigation: (container) =>
    void sentry.call(({ navigation }) => navigation.registerNavigationContainer(container)),
  nativeCrash: () => void sentry.call(({ kit }) => kit.nativeCrash()),
}
