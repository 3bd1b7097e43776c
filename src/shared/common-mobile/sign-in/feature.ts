import type { Feature } from '../app/feature'

export interface LoginParams {
  email?: string
  /** What was typed before a change of country. The screen takes it out of the route once it has read it. */
  password?: string
  /** The member has just chosen a new password. */
  passwordReset?: boolean
  /** Opens once the member is signed in. */
  navigateTo?: { name: string; params?: object }
}

/** Each country gives this route itself: a few lines around `LoginScreen`. */
export interface LoginRoute {
  Login: LoginParams | undefined
}

export interface SignInRoutes {
  /** `returns`: the page before takes the new password itself, in place of the sign-in. */
  PasswordResetRequest: { email?: string; emailPlaceholder?: string; returns?: boolean } | undefined
}

export type SignInTextKey = keyof typeof import('./texts/en.json')

export const signIn: Feature<SignInRoutes, SignInTextKey> = {
  when: 'signedOut',
  routes: { PasswordResetRequest: () => import('./PasswordResetRequestScreen') },
  texts: {
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
    nl: () => import('./texts/nl.json'),
    es: () => import('./texts/es.json'),
  },
}
