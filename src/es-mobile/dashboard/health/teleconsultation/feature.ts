import type { Feature } from '@/shared/common-mobile/app/feature'

export const teleconsultation: Feature<
  { Teleconsultation: undefined },
  keyof typeof import('./texts/es.json')
> = {
  routes: {
    Teleconsultation: {
      load: () => import('./TeleconsultationScreen'),
      onlyWith: ['kivo_tirvela', 'kivo_dravo'],
    },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
