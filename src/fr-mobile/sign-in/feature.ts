import type { Feature } from '@/shared/common-mobile/app/feature'
import { openLink } from '@/shared/common-mobile/deep-links/openLink'
import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import type { LoginRoute } from '@/shared/common-mobile/sign-in/feature'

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
      return next ? openLink(next, 'fr') : navigate('DashboardTabs')
    },
  },
  {
    name: 'passwordResetLink',
    path: (path) => /^\/password_reset\/[^/]+$/.test(path),
    open: ({ path, navigate }) => navigate('PasswordReset', { token: path.split('/')[2]! }),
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
