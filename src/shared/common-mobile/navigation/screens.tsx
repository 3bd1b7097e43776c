import { createContext, createElement, use, useEffect, type ComponentType } from 'react'
import { splash } from '@/platform/splash'
import { loadTexts } from '@/foundation/texts'
import type { CountryApp } from '../app/CountryApp'
import { useLoaded } from '../app/useLoaded'
import { LoadingScreen } from '../screens/LoadingScreen'
import { ScreenBoundary } from '../screens/ScreenBoundary'
import { createAppRouter } from './router'
import { collectRoutes, textsFor, type Route } from './routes'

/** A screen that loads when first opened, and whose crash takes no other screen with it. */
function lazyScreen(route: Route, loadItsTexts: () => Promise<void> | undefined) {
  let known: ComponentType | undefined
  const load = async () => {
    const [module] = await Promise.all([route.load(), loadItsTexts()])
    return (known = module.default as ComponentType)
  }

  function Loaded(props: object) {
    const screen = useLoaded(load, known)
    useEffect(() => {
      if (screen && !route.keepsSplash) splash.hide()
    }, [screen])
    if (screen) return createElement(screen, props)
    return route.as === 'sheet' ? null : <LoadingScreen />
  }

  return function Contained(props: object) {
    return (
      <ScreenBoundary>
        <Loaded {...props} />
      </ScreenBoundary>
    )
  }
}

/** What all navigators of one country app share. */
export function createScreens(app: CountryApp) {
  const table = collectRoutes(app)

  let signedInTexts: Promise<void> | undefined
  const loadSignedInTexts = () =>
    (signedInTexts ??= loadTexts(textsFor(app, { signedIn: true })).catch((error) => {
      signedInTexts = undefined
      throw error
    }))

  const screens = [...table.values()].map((route) => ({
    ...route,
    component: lazyScreen(route, () => (route.when === 'signedIn' ? loadSignedInTexts() : undefined)),
  }))
  return { table, screens, router: createAppRouter(table) }
}

export const ScreensContext = createContext<ReturnType<typeof createScreens> | null>(null)

/** The screens that a navigator holds; without a name, those of the root stack. */
export function useScreensIn(navigator?: string) {
  const all = use(ScreensContext)
  if (!all) throw new Error('A navigator needs <AppNavigation> above it')
  return { router: all.router, screens: all.screens.filter((screen) => screen.in === navigator) }
}
