/*
 * Registers the dashboard, also reachable under the alias `Main`, with its texts and a link to
 * Home. That link matches by prefix, so `/onboarding-experience/week-2` opens Home as well.
 */
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../links/memberLink'

export const gate: Feature<{ Dashboard: undefined }, keyof typeof import('./texts/nl.json')> = {
  routes: {
    Dashboard: { load: () => import('./DashboardNavigator'), aliases: ['Main'] },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
  links: [memberLink('homeTabLink', (path) => path.startsWith('/onboarding-experience'), { name: 'Home' })],
}
