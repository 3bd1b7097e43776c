import type { Feature } from '@/shared/common-mobile/app/feature'

export type PlayerTextKey = keyof typeof import('./texts/fr.json')

/** What every player of sounds and films calls its controls. */
export const playerControls: Feature<unknown, PlayerTextKey> = {
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
