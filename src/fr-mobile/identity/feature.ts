import type { Feature } from '@/shared/common-mobile/app/feature'

export type IdentityTextKey = keyof typeof import('./texts/fr.json')

export const identity: Feature<unknown, IdentityTextKey> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
