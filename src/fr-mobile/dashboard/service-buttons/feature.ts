import type { Feature } from '@/shared/common-mobile/app/feature'

/** Buttons that lead to a service of the insurer's, wherever a page offers one. Each decides itself who sees it. */
export const serviceButtons: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
