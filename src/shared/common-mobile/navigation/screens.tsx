import { createContext, createElement, use, useEffect } from 'react'
import { splash } from '@/platform/splash'
import type { CountryApp } from '../app/CountryApp'
import { useToday } from '@/foundation/today'
import { useLoaded } from '@/foundation/useLoaded'
import { LoadingScreen } from '../screens/LoadingScreen'
import { ScreenBoundary } from '../screens/ScreenBoundary'
import { loadScreen, readyScreen } from './loading'
import { OwnPage, type ScreenPage } from './OwnPage'
import { createAppRouter } from './router'
import { collectRoutes, type Route } from './routes'

/** A screen that loads when first opened, and whose crash takes no other screen with it. */
function lazyScreen(app: CountryApp, route: Route) {
  function Loaded({ page }: { page: object }) {
    const screen = useLoaded(() => loadScreen(app, route), readyScreen(app, route))
    // Draws the screen again when the day changes, since many of its rules depend on it.
    useToday()
    useEffect(() => {
      if (screen && !route.keepsSplash) splash.hide()
    }, [screen])
    if (screen) return createElement(screen, page)
    return route.as === 'sheet' ? null : <LoadingScreen />
  }

  return function Contained(page: ScreenPage) {
    return (
      <OwnPage {...page}>
        {(navigation) => (
          <ScreenBoundary>
            <Loaded page={{ ...page, navigation }} />
          </ScreenBoundary>
        )}
      </OwnPage>
    )
  }
}

/** What all navigators of one country app share. */
export function createScreens(app: CountryApp) {
  const table = collectRoutes(app)
  const screens = [...table.values()].map((route) => ({ ...route, component: lazyScreen(app, route) }))
  return { table, screens, router: createAppRouter(table) }
}

export const ScreensContext = createContext<ReturnType<typeof createScreens> | null>(null)

/** The screens that a navigator holds; without a name, those of the root stack. */
export function useScreensIn(navigator?: string) {
  const all = use(ScreensContext)
  if (!all) throw new Error('A navigator needs <AppNavigation> above it')
  return { router: all.router, screens: all.screens.filter((screen) => screen.in === navigator) }
}
