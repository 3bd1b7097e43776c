/*
 * Registers the Health screen inside the dashboard, with its texts and the links that lead to it.
 */
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

/**
 * The three links share this target.
 */
const HEALTH = { name: 'Health' } as const

/**
 * Two links have a fixed path. The third tests only the beginning, so /therapy-experience matches,
 * and so does /clinic-experience/intro.
 */
export const healthTab: Feature<{ Health: undefined }, keyof typeof import('./texts/nl.json')> = {
  routes: { Health: { load: () => import('./HealthHomeScreen'), in: 'Dashboard', aliases: ['HealthHome'] } },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
  links: [
    memberLink('doctorsLink', '/doktors', HEALTH),
    memberLink('medicalChatLink', '/medical_chat', HEALTH),
    memberLink('healthTabLink', (path) => /^\/(therapy|clinic)-experience/.test(path), HEALTH),
  ],
}
