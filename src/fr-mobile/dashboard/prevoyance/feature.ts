import type { Id } from '@/api-sdk/core'
import type { PrevoyanceEventType } from '@/api-sdk/fr/enums/prevoyance'
import type { PrevoyanceDocument } from '@/api-sdk/fr/records/prevoyance'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { prevoyanceEventsLink } from './links'

interface Routes {
  PrevoyanceEventDetails: { prevoyanceEventId: Id; prevoyanceEventType: PrevoyanceEventType }
  PrevoyanceDocumentDetails: { prevoyanceDocument: PrevoyanceDocument }
}

export const prevoyance: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    PrevoyanceEventDetails: {
      load: () => import('./PrevoyanceEventDetailsScreen'),
      getId: ({ prevoyanceEventId }) => String(prevoyanceEventId),
    },
    PrevoyanceDocumentDetails: () => import('./PrevoyanceDocumentDetailsScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [prevoyanceEventsLink],
}
