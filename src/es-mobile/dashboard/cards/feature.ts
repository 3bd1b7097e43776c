import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  Cards: undefined
  /** The tab's screen, opened from the profile. */
  ProfileCards: undefined
  CardSettings: { cardFormFactor?: string | null }
}

const load = () => import('./CardsScreen')

export const cards: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  routes: {
    Cards: { load, in: 'Dashboard' },
    ProfileCards: load,
    CardSettings: () => import('./settings/CardSettingsScreen'),
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
