import { INSURANCE_PRODUCTS } from '@/api-sdk/es/enrollments'
import type { Feature } from '@/shared/common-mobile/app/feature'

export const teleconsultation: Feature<
  { Teleconsultation: undefined },
  keyof typeof import('./texts/es.json')
> = {
  routes: {
    Teleconsultation: {
      load: () => import('./TeleconsultationScreen'),
      onlyWith: INSURANCE_PRODUCTS,
    },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
