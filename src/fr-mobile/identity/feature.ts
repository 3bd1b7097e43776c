import type { Feature } from '@/shared/common-mobile/app/feature'

export type IdentityTextKey = keyof typeof import('./texts/fr.json')

/** The forms of the sign-up show these texts too. */
export const identity: Feature<unknown, IdentityTextKey> = {
  when: 'always',
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
