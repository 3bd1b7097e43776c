import type { ErrorReports } from './errorReports'
import { tellLocalServer } from './tellLocalServer'

let listeners: AbortController | undefined

export const errorReports: ErrorReports = {
  async start({ tracesSampleRate, country, scrub }) {
    tellLocalServer('sentry', 'start', { tracesSampleRate, country })
    listeners?.abort()
    const { signal } = (listeners = new AbortController())
    const reportUncaught = (error: unknown) => errorReports.report('Uncaught error', scrub({ error }))
    addEventListener('error', ({ error, message }) => reportUncaught(error ?? message), { signal })
    addEventListener('unhandledrejection', ({ reason }) => reportUncaught(reason), { signal })
  },
  setUser: (id) => tellLocalServer('sentry', 'user', { id }),
  addBreadcrumb: (level, message, context) =>
    tellLocalServer('sentry', 'breadcrumb', { level, message, context }),
  report: (message, context) => tellLocalServer('sentry', 'error', { message, context }),
  watchNavigation: () => tellLocalServer('sentry', 'navigation'),
  nativeCrash: () => tellLocalServer('sentry', 'native-crash'),
}
