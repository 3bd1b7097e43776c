import type { Feature } from '../app/feature'

export type ContactFormTextKey = keyof typeof import('./texts/en.json')

/** The `kind` of such a message among what waits to be sent. */
export const MESSAGE = 'message'

interface Subject {
  careContext?: object
  initialMessage?: string | null
}

/**
 * The `getId` of a page for a message to the support. Each subject has a page of its own: what was written about one
 * claim must not leave with another's context.
 */
export const subjectOfMessage = ({ careContext, initialMessage }: Subject = {}) =>
  JSON.stringify({ ...careContext, initialMessage: initialMessage || undefined })

/** Each country gives the route "AsyncContactForm" itself: a few lines around the form, and `subjectOfMessage`. */
export const contactForm: Feature<unknown, ContactFormTextKey> = {
  when: 'always',
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
