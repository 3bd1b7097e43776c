import type { Feature } from '@/shared/common-mobile/app/feature'
import type { TopicKey } from './topics'

interface Routes {
  TriageHealthTopics: undefined
  HealthTopicLiveOrChatSelector: { topic: TopicKey }
  HealthSpecialistsConsultSelection: undefined
}

export const triage: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    TriageHealthTopics: () => import('./TriageHealthTopicsScreen'),
    HealthTopicLiveOrChatSelector: () => import('./LiveOrChatScreen'),
    HealthSpecialistsConsultSelection: () => import('./ConsultSelectionScreen'),
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
