import type { Feature } from '../app/feature'

export type ContactFormTextKey = keyof typeof import('./texts/en.json')

/** Each country gives the route "AsyncContactForm" itself: a few lines around the form. */
export const contactForm: Feature<unknown, ContactFormTextKey> = {
  when: 'always',
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
