import type { InsuranceLimit } from '@/api-sdk/be/records/cover'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  /** A limit has no id, and that of an earlier year is only known from its care. */
  LimitDetails: { limit: InsuranceLimit }
}

export const limits: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: { LimitDetails: () => import('./LimitDetailsScreen') },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
