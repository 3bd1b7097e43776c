import type { Id } from '@/api-sdk/core'
import type { IconProps } from '@/design-system'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { subjectOfMessage } from '@/shared/common-mobile/contact-form/feature'
import type { AutomatedAnswerScreenParams } from '../assistant/conversation/contact'
import type { CareContext } from '../support-chat/careContext'
import type { CareConversationOptions } from '../support-chat/openCareConversation'

type Hub = (CareConversationOptions & { leftIcon?: IconProps['visual'] }) | undefined

interface Routes {
  ContactCare: Hub
  ContactCareModal: Hub
  AsyncContactForm:
    | {
        careContext?: CareContext
        initialMessage?: string | null
        preventDocumentUpload?: boolean
        voiceMessageEnabled?: boolean
      }
    | undefined
  CallCareForm: {
    /** Codes of what the member may be called back about. Without any, nobody calls back. */
    eligibilityReasons?: string[] | null
    careContext: CareContext
    userId: string
    initialMessage?: string
    hasUserHotlineAccess: boolean
    hotlinePhoneNumber?: string | null
  }
  CallbackSuccessView: { userId: Id }
  ContactKivoScreen: AutomatedAnswerScreenParams
  CareContactsSummaryScreen: undefined
}

/** The ways to reach the care team. Visitors write, or chat. */
export const contact: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  when: 'always',
  routes: {
    ContactCare: () => import('./ContactCareScreen'),
    ContactCareModal: { load: () => import('./ContactCareScreen'), as: 'modal' },
    AsyncContactForm: { load: () => import('./AsyncContactFormScreen'), getId: subjectOfMessage },
    CallCareForm: {
      load: () => import('./phone/CallCareFormScreen'),
      when: 'signedIn',
      getId: subjectOfMessage,
    },
    CallbackSuccessView: { load: () => import('./phone/CallbackSuccessScreen'), when: 'signedIn' },
    ContactKivoScreen: { load: () => import('./requests/ContactKivoScreen'), when: 'signedIn' },
    CareContactsSummaryScreen: {
      load: () => import('./requests/CareContactsSummaryScreen'),
      when: 'signedIn',
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
