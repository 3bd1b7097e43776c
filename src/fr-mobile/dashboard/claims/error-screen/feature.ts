import type { Feature } from '@/shared/common-mobile/app/feature'

export const errorScreen: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  // A page of any screen may fail, also of those that are drawn first.
  when: 'always',
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
