import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CallbacksKey } from '@/shared/common-mobile/navigation/callbacks'
import type { LocationSuggestion } from '@/shared/common-mobile/places/searchPlaces'
import type { ResultPressConfiguration } from './useOpenSearchResult'

interface Routes {
  KivoMap:
    | {
        /** A speciality, as the search index words it. */
        tag?: string
        /** Anybody may have written the tag: it is shown only if we know it. */
        isFromLink?: boolean
        /** The stores of the optical network, whatever the tag. */
        searchOpticalNetwork?: boolean
        /** The answer of "LocationSearch". */
        place?: LocationSuggestion
        /** What a press on a professional opens in place of their page. */
        onResultPressConfiguration?: ResultPressConfiguration
      }
    | undefined
  LocationSearch:
    | {
        /** `false` leaves out the member's own places and the earlier ones, and keeps none. */
        usePredefinedLocations?: boolean
        initialSearchText?: string
        /** Without it, the map takes the place. */
        callbacks?: CallbacksKey<{ onChange(place: LocationSuggestion): void }>
      }
    | undefined
}

export const careMap: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    KivoMap: () => import('./KivoMapScreen'),
    LocationSearch: { load: () => import('../places/LocationSearchScreen'), as: 'modal' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
