import type { Feature } from '@/shared/common-mobile/app/feature'
import type { Id } from '@/api-sdk/core'

interface Routes {
  EyewearVTOModal: { frameId: Id }
}

/** A frame on the member’s own face. */
export const tryOn: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyewearVTOModal: { load: () => import('./EyewearVTOModalScreen'), as: 'modal' },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
