import type { Feature } from '@/shared/common-mobile/app/feature'

/** The shortcuts are offered before the sign-in too. */
export const homeScreenShortcuts: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  when: 'always',
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
