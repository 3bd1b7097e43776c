import { useCallback, useRef } from 'react'
import { device } from '@/platform/device'
import { errorReports } from '@/platform/errorReports'
import { monitoring } from '@/platform/monitoring'
import { Logger } from '@/foundation/logger'
import { useCountryApp } from '../app/CountryApp'
import { rootNavigation } from '../navigation/rootNavigation'
import type { RouteTable } from '../navigation/routes'
import { rememberScreen } from '../navigation/screenHistory'
import { useAnalytics } from './TrackingNativeClientProvider'

type TrackingId = string | number

/** The shell logs every route. Call it yourself for a modal that should count as a screen. */
export function useLogScreen() {
  const { appName, identifiesMembersItself } = useCountryApp().tracking
  const { screen } = useAnalytics()
  return useCallback(
    (routeName: string, trackingId?: TrackingId) => {
      if (!routeName) return
      Logger.info('👣 Tracking screen', { routeName })
      screen(
        routeName,
        identifiesMembersItself ? { platform: device.os, resource_id: trackingId } : { app: appName },
      )
    },
    [screen, appName, identifiesMembersItself],
  )
}

let routes: RouteTable = new Map()

/** What leaves the app as a screen's name. */
export const trackedNameOf = <Name extends string | undefined>(name: Name): Name | string =>
  (name && routes.get(name)?.trackedAs) ?? name

function trackingIdOf(table: RouteTable, { name, params }: { name: string; params?: object }) {
  try {
    return params && table.get(name)?.trackingId?.(params)
  } catch {
    // Parameters may come from a link, and no boundary stands above the container.
    return undefined
  }
}

/** For the navigation container. Of a route's parameters only its tracking id leaves the app. */
export function useTrackRoute(table: RouteTable) {
  const logScreen = useLogScreen()
  const shown = useRef<{ key: string; trackingId?: TrackingId }>(undefined)

  function onRouteChange() {
    const route = rootNavigation.getCurrentRoute()
    if (!route) return
    const trackingId = trackingIdOf(table, route)
    if (shown.current?.key === route.key && shown.current.trackingId === trackingId) return
    shown.current = { key: route.key, trackingId }
    // The other routes' parameters hold passwords and tokens.
    rememberScreen({
      name: route.name,
      params: table.get(route.name)?.when === 'signedIn' ? route.params : undefined,
    })
    const name = trackedNameOf(route.name)
    monitoring.setView(name)
    logScreen(name, trackingId)
  }

  function onNavigationReady() {
    routes = table
    const container = rootNavigation.current
    if (container)
      errorReports.watchNavigation({
        ...container,
        // The kit names the screens in its reports by it.
        getCurrentRoute() {
          const route = container.getCurrentRoute()
          return route && { ...route, name: trackedNameOf(route.name) }
        },
      })
    onRouteChange()
  }

  return { onRouteChange, onNavigationReady }
}
