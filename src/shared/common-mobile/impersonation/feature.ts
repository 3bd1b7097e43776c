import type { Feature } from '../app/feature'

/** Only proposals. The screen takes the token out of the route once it has read it. */
export type ImpersonateParams = { userId?: string; adminToken?: string; env?: string } | undefined

export type ImpersonationTextKey = keyof typeof import('./texts/en.json')

/** Each country gives the route itself, under its own name: it loads `ImpersonateScreen`. */
export const impersonation: Feature<unknown, ImpersonationTextKey> = {
  when: 'always',
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
  },
}
