import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Profile: undefined
}

export const profileTab: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    Profile: { load: () => import('./UserProfileScreen'), in: 'Dashboard', aliases: ['UserProfile'] },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
