import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'

interface Routes {
  UserProfileTab: undefined
  UserConfidentialityAndSecurity: undefined
}

export const profileTab: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    UserProfileTab: {
      load: () => import('./UserProfileTabScreen'),
      in: 'Dashboard',
      aliases: ['UserProfile'],
    },
    UserConfidentialityAndSecurity: () => import('./UserConfidentialityAndSecurityScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('userProfileTabLink', '/profile', { name: 'UserProfileTab' })],
}
