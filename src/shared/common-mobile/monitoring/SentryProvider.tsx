import { useEffect, useState, type ReactNode } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { errorReports } from '@/platform/errorReports'
import { addLogSink, Logger } from '@/foundation/logger'
import { scrub } from '@/foundation/scrub'
import { onSignOut } from '@/foundation/signOut'
import { useCountryApp } from '../app/CountryApp'
import { useConfig } from '../config/ConfigProvider'

// Both outlive the provider: signing out can switch the country, and a crash is logged once the app is gone.
onSignOut(() => errorReports.setUser(undefined))
addLogSink((level, message, context) => {
  if (level === 'error') errorReports.report(message, context)
  else errorReports.addBreadcrumb(level === 'warn' ? 'warning' : 'info', message, context)
})

export function SentryProvider({ children }: { children: ReactNode }) {
  const { country } = useCountryApp()
  const { SENTRY_DSN_MOBILE: dsn, SENTRY_TRACING_SAMPLE_RATE_MOBILE: percent } = useConfig()
  const userId = useCurrentUserId()

  // Not in an effect: none runs when the app crashes in its first render.
  useState(() =>
    errorReports
      .start({ dsn, tracesSampleRate: percent / 100, country, scrub })
      .catch((error) => Logger.warn('Could not start Sentry', { error })),
  )

  useEffect(() => errorReports.setUser(userId ? String(userId) : undefined), [userId])

  return children
}
