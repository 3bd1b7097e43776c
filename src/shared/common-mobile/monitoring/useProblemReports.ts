/*
 * Ties the problem reports to the country's permission and the current user. When either changes,
 * the effect's cleanup stops the old run before a new one starts.
 */
import { useEffect } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { setting } from '@/platform/settings'
import { useCountryApp, type CountryApp } from '../app/CountryApp'
import { startShakeBugs, stopShakeBugs } from './shakeBugs'

const nobody: NonNullable<CountryApp['problemReports']> = { useIsAllowed: () => false }

/** Staff report a problem by shaking the phone. */
export function useProblemReports() {
  // metadata is a dependency of the effect, so a country should pass the same object each time: a
  // new one on each render would restart the kit.
  const { useIsAllowed, metadata } = useCountryApp().problemReports ?? nobody
  const isAllowed = useIsAllowed()
  const userId = useCurrentUserId()
  useEffect(() => {
    if (!isAllowed) return undefined
    void startShakeBugs({ clientSecret: setting('SHAKEBUGS_CLIENT_SECRET'), userId, metadata })
    return stopShakeBugs
  }, [isAllowed, userId, metadata])
}
