import type { Feature } from '@/shared/common-mobile/app/feature'

/** What the "Wellbeing" tab shows, and visitors find on the page about psychology: its route names these texts. */
export const mindLibrary: Feature<unknown, keyof typeof import('./texts/es.json')> = {
  texts: { es: () => import('./texts/es.json'), en: () => import('./texts/en.json') },
}
