import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  EyewearFavoritesModal: undefined
}

/** The frames that the member has put aside. */
export const favoriteGlasses: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearFavoritesModal: { load: () => import('./EyewearFavoritesModalScreen'), as: 'modal' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
