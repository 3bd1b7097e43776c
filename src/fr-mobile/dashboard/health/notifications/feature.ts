import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  /** `showAll` asks for an entry of every style, for those who test the app. */
  Notifications: { showAll?: boolean } | undefined
}

/** All that the member should see to, in one list. */
export const notificationsList: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { Notifications: () => import('./NotificationsScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('appNotificationsLink', '/notifications', { name: 'Notifications' })],
}
