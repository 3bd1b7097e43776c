import type { Feature } from '@/shared/common-mobile/app/feature'

export interface RemindersRoutes {
  HealthProgramSettingsModal: { programSlug: string }
  HealthProgramQuitModal: { programSlug: string }
  HealthProgramReminderTimeModal: { programSlug: string }
  HealthProgramNotificationDeactivatedModal: { variant?: 'after-survey' } | undefined
}

/** When a programme reminds the member, and how they leave it. */
export const programReminders: Feature<RemindersRoutes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    HealthProgramSettingsModal: { load: () => import('./HealthProgramSettingsModalScreen'), as: 'sheet' },
    HealthProgramQuitModal: { load: () => import('./HealthProgramQuitModalScreen'), as: 'sheet' },
    HealthProgramReminderTimeModal: {
      load: () => import('./HealthProgramReminderTimeModalScreen'),
      as: 'sheet',
    },
    HealthProgramNotificationDeactivatedModal: {
      load: () => import('./HealthProgramNotificationDeactivatedModalScreen'),
      as: 'sheet',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
