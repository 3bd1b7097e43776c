import type { Feature } from '@/shared/common-mobile/app/feature'

export const teleconsultation: Feature<
  { Teleconsultation: undefined },
  keyof typeof import('./texts/es.json')
> = {
  routes: { Teleconsultation: () => import('./TeleconsultationScreen') },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
