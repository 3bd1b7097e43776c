import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  NuoPresentation: { localeForConversation: string }
}

export const assistant: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { NuoPresentation: () => import('./NuoPresentationScreen') },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
  },
}
