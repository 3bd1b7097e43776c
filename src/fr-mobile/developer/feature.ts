import { CommonActions } from '@react-navigation/native'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { preferencesActions } from '@/shared/common-mobile/store/preferences'
import { DOGFOOD_PATH, LOGIN_AS_PATH } from '../links/staffLinks'

interface Routes {
  OndrelShowcase: undefined
  /** Only proposals. The screen takes the token out of the route once it has read it. */
  LoginAs: { userId?: string; adminToken?: string; env?: string } | undefined
}

const enableDogfood = preferencesActions.update({ isDogfoodEnabled: true })

export const developer: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  when: 'always',
  routes: {
    OndrelShowcase: () => import('./OndrelShowcaseScreen'),
    LoginAs: () => import('./LoginAsScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [
    { name: 'dogfoodLink', path: DOGFOOD_PATH, open: ({ dispatch }) => dispatch(enableDogfood) },
    {
      name: 'loginAsLink',
      path: LOGIN_AS_PATH,
      open({ query, dispatch, navigation }) {
        const [userId, adminToken, env] = ['user_id', 'admin_token', 'env'].map(
          (key) => query.get(key) || undefined,
        )
        dispatch(enableDogfood)
        // Without waiting for the tabs, which some accounts never show.
        navigation.dispatch(CommonActions.navigate('LoginAs', { userId, adminToken, env }))
      },
    },
  ],
}
