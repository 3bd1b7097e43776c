import type { CareContext } from '@/api-sdk/be/support'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { subjectOfMessage } from '@/shared/common-mobile/contact-form/feature'
import type { IntercomWebComposerParams } from '@/shared/common-mobile/support-chat/IntercomWebComposer'

interface Routes {
  AsyncContactForm: { initialMessage?: string; careContext?: CareContext } | undefined
  IntercomWebComposer: IntercomWebComposerParams | undefined
}

export const support: Feature<Routes, keyof typeof import('./texts/nl.json')> = {
  routes: {
    AsyncContactForm: { load: () => import('./AsyncContactFormScreen'), getId: subjectOfMessage },
    IntercomWebComposer: { load: () => import('./IntercomWebComposerScreen'), as: 'modal' },
  },
  texts: {
    nl: () => import('./texts/nl.json'),
    fr: () => import('./texts/fr.json'),
    en: () => import('./texts/en.json'),
  },
}
