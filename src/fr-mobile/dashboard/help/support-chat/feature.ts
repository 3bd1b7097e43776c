import type { Feature } from '@/shared/common-mobile/app/feature'

/** The way from any screen to the care team. */
export const supportChat: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  when: 'always',
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
