import type { Feature } from '@/shared/common-mobile/app/feature'
import type { IntercomWebComposerParams } from '@/shared/common-mobile/support-chat/IntercomWebComposer'

interface Routes {
  IntercomWebComposer: IntercomWebComposerParams | undefined
}

/** The way from any screen to the care team. */
export const supportChat: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  when: 'always',
  routes: { IntercomWebComposer: { load: () => import('./IntercomWebComposerScreen'), as: 'modal' } },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
