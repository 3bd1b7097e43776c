import type { ComponentType, ReactNode } from 'react'
import type { Id, QueryResult, usePersistedQueryClient } from '@/api-sdk/core'
import type { GlobalFeatureFlag } from '@/api-sdk/core/globalFeatureFlags'
import { neededContext } from '@/foundation/neededContext'
import type { EnvConfig } from '../config/config'
import type { Env } from '../config/environments'
import type { Country } from '../country/countries'
import type { NotificationHandler } from '../notifications/types'
import type { StoreDefinition } from '../store/createStore'
import type { PageErrorProps } from '../screens/ErrorScreen'
import type { AnyFeature } from './feature'

/** What a signed-in member sees first. Only this loads before it; all else waits until it is opened. */
export interface MemberStart {
  routes: readonly string[]
  /** The features whose texts those screens show. Every other screen waits for the texts of all features. */
  textsOf: readonly AnyFeature[]
  /** A library that they would otherwise ask for only once they are drawn. */
  preload?(): Promise<unknown>
  /** Works for the member without showing anything. It loads once those screens have settled: see `UnseenWork`. */
  unseen?(): Promise<{ default: ComponentType }>
}

/** All that a country brings. The shell does the rest. */
export interface CountryApp {
  country: Country
  /** The name under which the server knows this app. */
  appId: string
  /** Every country has the routes "Landing" (signed out) and "Dashboard" (signed in). */
  features: readonly AnyFeature[]
  /** Stands in the country's memberStart.ts. Without it, the first screen too waits for all texts. */
  memberStart?: MemberStart
  locales: readonly string[]
  /** For a phone in none of those languages. */
  fallbackLocale: string
  /** The environments that staff can choose. */
  environments: readonly Env[]
  getConfig(env: Env): EnvConfig
  store: StoreDefinition
  /** The addresses of the copies that wait in its store to be sent. Each start deletes all others. */
  copiesToKeep?(state: never): string[]
  /** Raising a version discards the saved answers that it covers. */
  cacheVersions: Parameters<typeof usePersistedQueryClient>[0]
  tracking: {
    /** The name under which analytics knows this app. */
    appName: string
    /** Another country, whose analytics key it shares. */
    analyticsCountry?: Country
    /** Customer.io then gets only the events that ask for it, and the screens. */
    limitCustomerIoDestination?: boolean
    /** Through `useAnalytics()`. Events then don't name the app, and screens carry their platform and tracking id. */
    identifiesMembersItself?: boolean
  }
  /** Runs inside the navigation, signed in or not: open screens with `openWhenReady`. Without it, no notifications. */
  useNotificationHandler?: () => NotificationHandler
  /** Sets up the shortcuts on the app's icon. It too runs inside the navigation, signed in or not. */
  useQuickActions?: () => void
  /** What the server wants beside the token, once the gate calls `useSyncPushNotificationToken`. */
  pushTokenFields?(userId: Id): object
  /** The flags that are on for the member, for `useFeatureFlags`. Without it, all are off. */
  useFlagsQuery?: () => QueryResult<GlobalFeatureFlag[]>
  /** What the member is enrolled in, for the routes that are `onlyWith` something. */
  useEntitlements?: () => readonly string[]
  /** The support messenger. Without it, whatever would open the messenger opens "AsyncContactForm". */
  supportChat?: {
    /** The country's workspace. */
    appId?: string
    /** While this global flag is on, the screen "IntercomWebComposer" replaces the kit. */
    webMessengerFlag: string
    /** The workspace of that screen. */
    webAppId?: string
    /** What support learns with each new conversation, unless the caller says otherwise. */
    composerAttributes?: Record<string, unknown>
    /** After a change of country the conversations still open, and only a new message goes by the form. */
    readsAcrossCountries?: boolean
  }
  /** Who may report a problem by shaking the phone, once the gate calls `useProblemReports`. */
  problemReports?: { useIsAllowed(): boolean; metadata?: Record<string, string> }
  /** For a page whose answer doesn't come, with the country's ways to get help. */
  ErrorScreen: ComponentType<PageErrorProps>
  /** The country's own providers: inside the shell's, around the navigation. */
  Provider?: ComponentType<{ children: ReactNode }>
}

export const [CountryAppContext, useCountryApp] = neededContext<CountryApp>(
  'useCountryApp() needs a <CountryRoot> above it',
)
