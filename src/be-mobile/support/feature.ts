import type { CareContext } from '@/api-sdk/be/support'
import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  AsyncContactForm: { initialMessage?: string; careContext?: CareContext } | undefined
}

export const support: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: { AsyncContactForm: () => import('./AsyncContactFormScreen') },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
