import type { Feature } from '@/shared/common-mobile/app/feature'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'

interface Routes {
  KivoMap:
    | {
        /** A speciality, as the search index words it. */
        tag?: string
        /** The stores of the optical network, whatever the tag. */
        searchOpticalNetwork?: boolean
        /** The answer of "LocationSearch". */
        place?: LocationSuggestion
      }
    | undefined
  LocationSearch: undefined
}

export const careMap: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    KivoMap: () => import('./KivoMapScreen'),
    LocationSearch: { load: () => import('../places/LocationSearchScreen'), as: 'modal' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
