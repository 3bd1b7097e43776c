import { conversationRoute } from '@/shared/clinic/conversationRoute'
import type { HostRoutes } from '@/shared/clinic/routes'
import type { Feature } from '@/shared/common-mobile/app/feature'

type Routes = Pick<HostRoutes, 'MedicalConversation'>

export const medicalConversation: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { MedicalConversation: conversationRoute(() => import('./MedicalConversationScreen')) },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
