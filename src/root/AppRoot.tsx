import { StatusBar } from 'expo-status-bar'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { KeyboardProvider } from '@/platform/keyboard'
import { isShowcaseRequested } from '@/platform/showcaseRequest'
import { splash } from '@/platform/splash'
import { CountryRoot } from '@/shared/common-mobile/start/CountryRoot'
import { ErrorBoundary } from '@/shared/common-mobile/app/ErrorBoundary'
import { prepareApp } from '@/shared/common-mobile/start/prepareApp'
import { useLoaded } from '@/foundation/useLoaded'
import type { Country } from '@/shared/common-mobile/country/countries'
import { CountryProvider, useCountry } from '@/shared/common-mobile/country/CountryProvider'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { countryApps, enabledCountries } from './countryApps'
import { FailedStartBoundary } from './FailedStartBoundary'
import { FirstUnlock } from './FirstUnlock'
import { StartFailure } from './StartFailure'
import { webPages } from './webPages'

export function AppRoot() {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <StatusBar style="dark" />
      <KeyboardProvider>
        <ErrorBoundary fallback={(retry) => <StartFailure onRetry={retry} />}>
          <FirstUnlock>
            <CountryProvider enabled={enabledCountries}>
              {isShowcaseRequested ? <Showcase /> : <CountrySwitch />}
            </CountryProvider>
          </FirstUnlock>
        </ErrorBoundary>
      </KeyboardProvider>
    </SafeAreaProvider>
  )
}

/** Another country unmounts the whole app, with all that it owns. */
function CountrySwitch() {
  const { country } = useCountry()
  return <LoadedCountry key={country} country={country} />
}

function LoadedCountry({ country }: { country: Country }) {
  const app = useLoaded(async () => prepareApp((await countryApps[country]!()).default))
  if (!app) return <LoadingScreen />
  return (
    <FailedStartBoundary store={app.store}>
      <CountryRoot app={app} />
    </FailedStartBoundary>
  )
}

function Showcase() {
  const module = useLoaded(() => import('@/design-system/showcase/Showcase').finally(splash.hide))
  return module ? <module.default more={webPages} /> : null
}
