import { CommonActions } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { isBuilt } from './notBuilt'
import { useFrNavigation, type FrRouteName, type FrRoutes } from './typed'

/** The name that analytics knows a control by. */
type Tracked = { button: string } | { link: string }

/** Gives the `onPress` that leads to a route, or nothing while that route has no screen. */
export type Open = <Name extends FrRouteName>(
  name: Name,
  params?: FrRoutes[Name],
  tracked?: Tracked,
) => (() => void) | undefined

/** For a screen, which hands it to what it draws. */
export function useOpen() {
  const navigation = useFrNavigation()
  const { trackEvent } = useTracking()
  return useCallback<Open>(
    (name, params, tracked) => {
      if (!isBuilt(name)) return undefined
      return () => {
        if (tracked && 'button' in tracked)
          trackEvent({ name: 'button_clicked', properties: { name: tracked.button } })
        else if (tracked) trackEvent({ name: 'link_clicked', properties: { name: tracked.link } })
        navigation.dispatch(CommonActions.navigate(name, params))
      }
    },
    [navigation, trackEvent],
  )
}
