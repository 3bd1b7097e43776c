import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../../links/memberLink'

interface Routes {
  EyewearHelp: undefined
  EyewearJourneyStory: undefined
  EyewearJourneyStoryModal: undefined
}

/** How glasses from here work: articles, a film and a story. */
export const glassesHelp: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearHelp: { load: () => import('./EyewearHelpScreen'), in: 'EyewearJourney' },
    EyewearJourneyStory: { load: () => import('./EyewearJourneyStoryScreen'), in: 'EyewearJourney' },
    EyewearJourneyStoryModal: { load: () => import('./EyewearJourneyStoryScreen'), as: 'modal' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('eyewearHelpLink', '/eyewear/help', { name: 'EyewearHelp' })],
}
