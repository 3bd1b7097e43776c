import type { Feature } from '@/shared/common-mobile/app/feature'

/** The texts of the frames, which visitors see too. */
export const screens: Feature<unknown, keyof typeof import('./texts/es.json')> = {
  when: 'always',
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
}
