import type { Feature } from '@/shared/common-mobile/app/feature'

export const documentSlots: Feature<unknown, keyof typeof import('./texts/nl.json')> = {
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
