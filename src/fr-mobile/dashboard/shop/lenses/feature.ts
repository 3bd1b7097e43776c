import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

interface Routes {
  ContactLensJourney: undefined
  ContactLensSearch: undefined
  ContactLensHelp: undefined
}

/** The store for contact lenses and their solutions: its catalogue, its search and its help. */
export const contactLenses: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    ContactLensJourney: {
      load: () => import('./ContactLensJourneyNavigator'),
      options: { gestureEnabled: false },
    },
    ContactLensSearch: {
      load: () => import('./catalogue/ContactLensSearchScreen'),
      in: 'ContactLensJourney',
    },
    ContactLensHelp: { load: () => import('./help/ContactLensHelpScreen'), in: 'ContactLensJourney' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('contactLensesHelpLink', '/contact-lenses/help', { name: 'ContactLensHelp' })],
}
