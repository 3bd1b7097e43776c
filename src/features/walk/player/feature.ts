import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  PlayerProfileScreen: undefined
  PlayerSettingScreen: undefined
  WalkingChallengeAvatarScreen: undefined
  WalkingChallengeNotificationSettingsModal: undefined
  WalkingChallengeReminderModal: undefined
  WalkingChallengeTerminationConfirmationModal: undefined
  WalkingChallengeDebugScreen: undefined
  GamificationDebugScreen: undefined
}

/** The member's own page in the walk, their avatar and their settings. */
export const walkPlayer: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    PlayerProfileScreen: () => import('./PlayerProfileScreen'),
    PlayerSettingScreen: () => import('./PlayerSettingScreen'),
    WalkingChallengeAvatarScreen: () => import('./WalkingChallengeAvatarScreen'),
    WalkingChallengeNotificationSettingsModal: {
      load: () => import('./WalkingChallengeNotificationSettingsModalScreen'),
      as: 'sheet',
    },
    WalkingChallengeReminderModal: {
      load: () => import('./WalkingChallengeReminderModalScreen'),
      as: 'sheet',
    },
    WalkingChallengeTerminationConfirmationModal: {
      load: () => import('./WalkingChallengeTerminationConfirmationModalScreen'),
      as: 'sheet',
    },
    WalkingChallengeDebugScreen: () => import('./WalkingChallengeDebugScreen'),
    GamificationDebugScreen: {
      load: () => import('./GamificationDebugScreen'),
      options: { gestureEnabled: false },
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
