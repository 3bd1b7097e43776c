/*
 * Holds the app's navigation together: it builds the screens from the country's app, waits for the
 * login state, then shows the root stack for a member who is signed in or out. Route changes go to
 * the tracking, and the Back key goes to the same container through rootNavigation. Arrivals
 * mounts only after onReady, so links and notifications find a container that can navigate.
 */
import { DefaultTheme } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { backKey } from '@/platform/backKey'
import { useCountryApp } from '../app/CountryApp'
import { LoadingScreen } from '../screens/LoadingScreen'
import { useIsLoggedIn } from '../session/LoginContext'
import { useTrackRoute } from '../tracking/useTrackRoute'
import { Arrivals } from './Arrivals'
import { CurrentScreenName } from './CurrentScreenName'
import { openDoor } from './door'
import { NavigationContainer } from './navigators'
import { rootNavigation } from './rootNavigation'
import { createScreens, ScreensContext } from './screens'
import { RootStack } from './Stack'

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'white' } }

/**
 * Reports whether it went back. Before the container is ready, or on the first page, it does
 * nothing and returns false.
 */
function goBack() {
  const canGoBack = rootNavigation.isReady() && rootNavigation.canGoBack()
  if (canGoBack) rootNavigation.goBack()
  return canGoBack
}

/** The navigation container. Its state is never saved nor put in the address: parameters hold health data. */
export function AppNavigation() {
  const app = useCountryApp()
  const { isLoggedIn } = useIsLoggedIn()
  // Built on the first render and kept, so the screens stay the same components when this one
  // renders again.
  const [screens] = useState(() => createScreens(app))
  const [isReady, setIsReady] = useState(false)
  const { onNavigationReady, onRouteChange } = useTrackRoute(screens.table)

  // Before the first page shows: a Back that comes at once must find the app listening.
  useLayoutEffect(() => backKey.connect(goBack), [])

  function onReady() {
    onNavigationReady()
    openDoor()
    setIsReady(true)
  }

  // Null means that the login state isn't known yet, unlike false, which shows the signed-out
  // stack.
  if (isLoggedIn === null) return <LoadingScreen />
  return (
    <ScreensContext value={screens}>
      <NavigationContainer
        ref={rootNavigation}
        theme={theme}
        documentTitle={{ enabled: false }}
        onReady={onReady}
        onStateChange={onRouteChange}
      >
        <RootStack signedIn={isLoggedIn} />
        {isReady && <Arrivals />}
      </NavigationContainer>
      <CurrentScreenName />
    </ScreensContext>
  )
}
