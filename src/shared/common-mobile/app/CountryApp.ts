import { createContext, use, type ComponentType, type ReactNode } from 'react'
import type { usePersistedQueryClient } from '@/api-sdk/core'
import type { EnvConfig } from '../config/config'
import type { Env } from '../config/environments'
import type { Country } from '../country/countries'
import type { NotificationHandler } from '../notifications/types'
import type { StoreDefinition } from '../store/createStore'
import type { AnyFeature } from './feature'

/** All that a country brings. The shell does the rest. */
export interface CountryApp {
  country: Country
  /** The name under which the server knows this app. */
  appId: string
  /** Every country has the routes "Landing" (signed out) and "Dashboard" (signed in). */
  features: readonly AnyFeature[]
  /** Routes that are named here and there but have no screen yet. */
  notBuilt?: readonly string[]
  locales: readonly string[]
  /** For a phone in none of those languages. */
  fallbackLocale: string
  /** The environments that staff can choose. */
  environments: readonly Env[]
  getConfig(env: Env): EnvConfig
  store: StoreDefinition
  /** Raising a version discards the saved answers that it covers. */
  cacheVersions: Parameters<typeof usePersistedQueryClient>[0]
  tracking: {
    appName: string
    /** Customer.io then gets only the events that ask for it, and the screens. */
    limitCustomerIoDestination?: boolean
    /** Through `useAnalytics()`. Events then don't name the app, and screens carry their platform and tracking id. */
    identifiesMembersItself?: boolean
  }
  /** Runs inside the navigation, signed in or not: open screens with `openWhenReady`. Without it, no notifications. */
  useNotificationHandler?: () => NotificationHandler
  /** The country's own providers: inside the shell's, around the navigation. */
  Provider?: ComponentType<{ children: ReactNode }>
}

export const CountryAppContext = createContext<CountryApp | null>(null)

export function useCountryApp() {
  const app = use(CountryAppContext)
  if (!app) throw new Error('useCountryApp() needs a <CountryRoot> above it')
  return app
}
