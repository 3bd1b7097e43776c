import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** Sections and articles that answer a question. */
export const helpCenter: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
