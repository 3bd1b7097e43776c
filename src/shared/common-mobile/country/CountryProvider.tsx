import { createContext, use, useMemo, useState, useSyncExternalStore, type ReactNode } from 'react'
import { authHelpers } from '@/api-sdk/core'
import { device } from '@/platform/device'
import { setting } from '@/platform/settings'
import { Logger } from '@/foundation/logger'
import { storage } from '@/foundation/storage'
import { rootNavigation } from '../navigation/rootNavigation'
import { UNSENT_OWNER_KEY } from '../session/keptAtSignOut'
import { Country, LAST_COUNTRY_KEY } from './countries'

const COUNTRY_KEY = 'COUNTRY'
const TIME_TO_MOUNT_MS = 1000

/** The countries whose app is built. The first serves whoever has no other. */
export type EnabledCountries = readonly [Country, ...Country[]]

interface CountryValue {
  country: Country
  enabledCountries: EnabledCountries
  /** Another country ends the sign-in. One that isn't enabled changes nothing. */
  updateCountry(country: Country, options?: { navigateTo?: { name: string; params?: object } }): void
  resetCountry(): void
  /** The country at the start. The support messenger is tied to it for the whole run. */
  intercomCountry: Country
}

function defaultCountry(enabled: EnabledCountries) {
  const byPackage = [Country.Es, Country.Be].find(
    (country) => setting('BUNDLE_ID', { country }) === device.bundleId,
  )
  const wanted = byPackage ?? device.region()?.toLowerCase()
  return enabled.find((country) => country === wanted) ?? enabled[0]
}

/**
 * The stored choice, else the country of the sign-in, else the package's country, else the phone's region. After an ending
 * that the member didn't ask for it stays: they are told to log in again, and what they haven't sent waits there.
 */
export function currentCountry(enabled: EnabledCountries) {
  const isMembers = authHelpers.loggedIn() || storage.getString(UNSENT_OWNER_KEY) !== null
  const stored = storage.getString(COUNTRY_KEY) ?? (isMembers && storage.getString(LAST_COUNTRY_KEY))
  return enabled.find((country) => country === stored) ?? defaultCountry(enabled)
}

export const CountryContext = createContext<CountryValue>({
  country: Country.Fr,
  enabledCountries: [Country.Fr],
  updateCountry() {},
  resetCountry() {},
  intercomCountry: Country.Fr,
})

export const useCountry = () => use(CountryContext)

export function CountryProvider({ enabled, children }: { enabled: EnabledCountries; children: ReactNode }) {
  const country = useSyncExternalStore(storage.onChange, () => currentCountry(enabled))
  const [intercomCountry] = useState(country)

  const value = useMemo<CountryValue>(
    () => ({
      country,
      enabledCountries: enabled,
      intercomCountry,
      resetCountry: () => storage.remove(COUNTRY_KEY),
      updateCountry(next, { navigateTo } = {}) {
        if (!enabled.includes(next)) return
        const context = { bundleId: device.bundleId, country: next, defaultCountry: defaultCountry(enabled) }
        if (next !== context.defaultCountry)
          Logger.info('CountryProvider - Updating country to not default', context)
        storage.setString(COUNTRY_KEY, next)
        if (!navigateTo) return
        // The other country's app has to load first, which takes longer on a slow line.
        const open = () => {
          if (rootNavigation.isReady()) rootNavigation.navigate(navigateTo.name, navigateTo.params)
          else setTimeout(open, TIME_TO_MOUNT_MS)
        }
        setTimeout(open, TIME_TO_MOUNT_MS)
      },
    }),
    [country, enabled, intercomCountry],
  )
  return <CountryContext value={value}>{children}</CountryContext>
}
