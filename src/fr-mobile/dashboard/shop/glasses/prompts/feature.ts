import type { Feature } from '@/shared/common-mobile/app/feature'

/** What stands between the frames: a member’s word, the way to the right size, a try at home. */
export const glassesPrompts: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
