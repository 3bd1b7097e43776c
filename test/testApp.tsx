/*
 * Puts together small country apps for tests and starts a given country app the way the root does.
 * The helpers wrap plain components as route loaders, `testApp` sets features made of them beside
 * the common one, and `renderApp` prepares the app before drawing it inside its providers.
 * Importing a value from here also registers the `beforeEach` at the end, so its resets run before
 * each test of the importing file.
 */
import { render } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { clearPersistedQueryClientStorage } from '@/api-sdk/core'
import type { CountryApp } from '@/shared/common-mobile/app/CountryApp'
import { CountryRoot } from '@/shared/common-mobile/start/CountryRoot'
import type { AnyFeature, LoadScreen } from '@/shared/common-mobile/app/feature'
import { prepareApp } from '@/shared/common-mobile/start/prepareApp'
import { sharedConfig } from '@/shared/common-mobile/config/config'
import { CountryProvider } from '@/shared/common-mobile/country/CountryProvider'
import { common } from '@/shared/common-mobile/feature'
import { useOpenWaiting } from '@/shared/common-mobile/navigation/openLater'
import { ErrorScreen } from '@/shared/common-mobile/screens/ErrorScreen'
import { preferencesReducer, preferencesShape } from '@/shared/common-mobile/store/preferences'
import { forgetMember } from '@/foundation/signOut'

/**
 * A route's loader resolves to an object with a `default`, as a dynamic `import()` does, so a
 * component already at hand is wrapped the same way.
 */
export const screenOf =
  (component: ComponentType<never>): LoadScreen =>
  async () => ({ default: component })

export const screenSaying = (text: string) => screenOf(() => <Text>{text}</Text>)

function Dashboard() {
  useOpenWaiting()
  return <Text>Dashboard</Text>
}

const firstScreens: AnyFeature = {
  routes: { Landing: { load: screenSaying('Landing'), when: 'signedOut' }, Dashboard: screenOf(Dashboard) },
}

/** The smallest country app: a "Landing", a "Dashboard" and the given features. */
export const testApp = (features: AnyFeature[] = [], changes: Partial<CountryApp> = {}): CountryApp => ({
  country: 'fr',
  appId: 'test',
  features: [common, firstScreens, ...features],
  locales: ['fr-FR', 'en-FR'],
  fallbackLocale: 'en-FR',
  environments: ['prod', 'stage', 'demo', 'custom'],
  // `changes` is spread over the finished object and doesn't reach in here: a test that passes
  // another `country` still gets the settings for 'fr' unless it passes its own `getConfig`.
  // `APP_NAME` comes after the spread, so it wins over a shared one.
  getConfig: (env) => ({ ...sharedConfig('fr', env), APP_NAME: 'test' }),
  store: {
    key: 'testRoot',
    reducers: { preferences: preferencesReducer },
    saved: { preferences: preferencesShape },
    reducersIgnoringStoreReset: ['preferences'],
  },
  cacheVersions: { defaultBuster: '1', queryBusters: [] },
  tracking: { appName: 'Test' },
  ErrorScreen,
  ...changes,
})

/** Starts a country app, the real ones too, as the root would. Sign in first for the signed-in screens. */
export async function renderApp(app: CountryApp) {
  // Nothing is drawn until this has finished. If it rejects, so does `renderApp`, without a tree.
  await prepareApp(app)
  return render(
    <SafeAreaProvider>
      <CountryProvider enabled={[app.country]}>
        <CountryRoot app={app} />
      </CountryProvider>
    </SafeAreaProvider>,
  )
}

// The query cache and what modules remember belong to the process, so they would reach the next test.
beforeEach(() => {
  clearPersistedQueryClientStorage()
  forgetMember()
})
