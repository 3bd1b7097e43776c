import type { Feature } from '@/shared/common-mobile/app/feature'
import { subjectOfMessage } from '@/shared/common-mobile/contact-form/feature'
import type { IntercomWebComposerParams } from '@/shared/common-mobile/support-chat/IntercomWebComposer'
import { memberLink } from '../links/memberLink'

interface Routes {
  AsyncContactForm: { initialMessage?: string } | undefined
  IntercomWebComposer: IntercomWebComposerParams | undefined
  Support: undefined
}

export const support: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  when: 'always',
  routes: {
    AsyncContactForm: { load: () => import('./AsyncContactFormScreen'), getId: subjectOfMessage },
    IntercomWebComposer: { load: () => import('./IntercomWebComposerScreen'), as: 'modal' },
    Support: { load: () => import('./SupportScreen'), when: 'signedIn' },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
  links: [memberLink('supportLink', '/support', { name: 'Support' })],
}
