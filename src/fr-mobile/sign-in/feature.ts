import { CommonActions } from '@react-navigation/native'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { openLink } from '@/shared/common-mobile/deep-links/openLink'
import { parseDeeplink } from '@/shared/common-mobile/deep-links/parseDeeplink'
import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import type { LoginRoute } from '@/shared/common-mobile/sign-in/feature'
import { isStaffLink } from '../links/staffLinks'

interface Routes extends LoginRoute {
  PasswordReset: { token: string }
}

const links: DeeplinkHandlerEntry<Routes & { DashboardTabs: undefined }>[] = [
  {
    name: 'loginLink',
    path: '/login',
    open({ loggedIn, query, navigate }) {
      if (!loggedIn) return navigate('Login')
      const next = query.get('nextLocation')
      // Our own link must not lend its good name to a stranger's page.
      const isSafe = next && parseDeeplink(next, 'fr') && !isStaffLink(next)
      return isSafe ? openLink(next, 'fr') : navigate('DashboardTabs')
    },
  },
  {
    name: 'passwordResetLink',
    path: (path) => /^\/password_reset\/[^/]+$/.test(path),
    // Without waiting for the tabs, which some accounts never show.
    open: ({ path, navigation }) =>
      navigation.dispatch(CommonActions.navigate('PasswordReset', { token: path.split('/')[2] })),
  },
]

/** For signed-in members too: signing in again with a new password moves their keys under it. */
export const login: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  when: 'always',
  routes: {
    Login: () => import('./FrLoginScreen'),
    PasswordReset: () => import('./PasswordResetScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links,
}
