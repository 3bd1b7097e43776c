import type { Feature } from '@/shared/common-mobile/app/feature'
import type { CareContext } from './careContext'

interface Routes {
  AsyncContactForm:
    | {
        careContext?: CareContext
        initialMessage?: string | null
        preventDocumentUpload?: boolean
        voiceMessageEnabled?: boolean
      }
    | undefined
}

export const supportChat: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  when: 'always',
  routes: { AsyncContactForm: () => import('./AsyncContactFormScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
