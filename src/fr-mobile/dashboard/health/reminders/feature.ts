import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  ProactiveCareNotificationInfo: { proactiveCareNotificationId: Id }
  AskPregnancyInfo: undefined
}

/** Health reminders, and the question whether the member is pregnant. */
export const reminders: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ProactiveCareNotificationInfo: {
      load: () => import('./ProactiveCareNotificationInfoScreen'),
      getId: ({ proactiveCareNotificationId }) => String(proactiveCareNotificationId),
      trackingId: ({ proactiveCareNotificationId }) => proactiveCareNotificationId,
    },
    AskPregnancyInfo: () => import('./AskPregnancyInfoScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
