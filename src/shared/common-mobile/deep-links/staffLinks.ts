import { CommonActions } from '@react-navigation/native'
import { preferencesActions } from '../store/preferences'
import type { DeeplinkHandlerEntry } from './types'

export const IMPERSONATE_PATH = '/impersonate'

const enableDogfood = preferencesActions.update({ isDogfoodEnabled: true })

/** Turns the internal mode on, and opens nothing. */
export const dogfoodLink = (path: string): DeeplinkHandlerEntry => ({
  name: 'dogfoodLink',
  path,
  open: ({ dispatch }) => dispatch(enableDogfood),
})

/** Hands its values to the route that loads `ImpersonateScreen`. */
export const impersonateLink = (name: string, route: string): DeeplinkHandlerEntry => ({
  name,
  path: IMPERSONATE_PATH,
  open({ query, dispatch, navigation }) {
    const [userId, adminToken, env] = ['user_id', 'admin_token', 'env'].map(
      (key) => query.get(key) || undefined,
    )
    dispatch(enableDogfood)
    // Without waiting for the tabs, which some accounts never show.
    navigation.dispatch(CommonActions.navigate(route, { userId, adminToken, env }))
  },
})
