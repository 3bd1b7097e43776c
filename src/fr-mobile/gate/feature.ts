import type { Feature } from '@/shared/common-mobile/app/feature'
import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'

const appLink: DeeplinkHandlerEntry = {
  name: 'appLink',
  path: (path) => ['/app', '/app/dashboard'].includes(path),
  open: ({ loggedIn, navigate }) => navigate(loggedIn ? 'Dashboard' : 'Login'),
}

export const gate: Feature<{ Dashboard: undefined }, keyof typeof import('./texts/fr.json')> = {
  routes: {
    Dashboard: { load: () => import('./DashboardNavigator'), aliases: ['DashboardTabs'], keepsSplash: true },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [appLink],
}
