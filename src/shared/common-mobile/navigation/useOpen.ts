import { CommonActions, useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import type { ParamList } from '../app/feature'
import { useTracking } from '../tracking/TrackingProvider'

/** The name that analytics knows a control by. */
type Tracked = { button: string } | { link: string }

/** Gives the `onPress` that leads to a route. */
export type Open<Routes> = <Name extends keyof Routes & string>(
  name: Name,
  params?: ParamList<Routes>[Name],
  tracked?: Tracked,
) => () => void

/** For a screen, which hands it to what it draws. A country takes it, with its routes, from its typed.ts. */
export function useOpen<Routes>() {
  const navigation = useNavigation()
  const { trackEvent } = useTracking()
  return useCallback<Open<Routes>>(
    (name, params, tracked) => () => {
      if (tracked && 'button' in tracked)
        trackEvent({ name: 'button_clicked', properties: { name: tracked.button } })
      else if (tracked) trackEvent({ name: 'link_clicked', properties: { name: tracked.link } })
      navigation.dispatch(CommonActions.navigate(name, params))
    },
    [navigation, trackEvent],
  )
}
