import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {}

/** An employee on unpaid leave stays covered by paying for it. */
export const unpaidLeave: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {},
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
