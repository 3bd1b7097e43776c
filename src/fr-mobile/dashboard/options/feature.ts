import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** Options raise the cover, and are paid by the member alone. */
export const options: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
