import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  NewBadgeEarnedScreen: { badgeType: string; firstEarnedAt: string }
}

/** The badges of the walk, and the page that celebrates a new one. */
export const walkBadges: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    NewBadgeEarnedScreen: {
      load: () => import('./NewBadgeEarnedScreen'),
      options: { presentation: 'fullScreenModal', animation: 'fade' },
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
