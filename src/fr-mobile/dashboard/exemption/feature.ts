import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** An employee confirms and proves an exemption. */
export const exemption: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
