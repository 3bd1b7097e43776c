import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'

export const profileTab: Feature<{ UserProfileTab: undefined }, keyof typeof import('./texts/fr.json')> = {
  routes: {
    UserProfileTab: {
      load: () => import('./UserProfileTabScreen'),
      in: 'Dashboard',
      aliases: ['UserProfile'],
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('userProfileTabLink', '/profile', { name: 'UserProfileTab' })],
}
