import type { Feature } from '@/shared/common-mobile/app/feature'

export const customUpload: Feature<unknown, keyof typeof import('./texts/fr.json')> = {
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
