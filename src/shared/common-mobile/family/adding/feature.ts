import type { Feature } from '../../app/feature'

export type AddingFamilyTextKey = keyof typeof import('./texts/en.json')

export type Sex = 'F' | 'M'

export interface JustAdded {
  firstName: string
  sex: Sex
  enrollmentStartDate?: string | null
}

/** The parameters with which the profile tells what has just happened. */
export interface FamilyNews {
  childJustAdded?: JustAdded
  partnerJustAdded?: JustAdded
  /** The address that the invitation went to. False when the member chose not to invite. */
  partnerJustInvited?: string | false
}

/** Only texts: each country has its own steps. It also mounts `personalInfo`, which words a taken address. */
export const addingFamily: Feature<unknown, AddingFamilyTextKey> = {
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    es: () => import('./texts/es.json'),
  },
}
