import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../links/memberLink'

interface Routes {
  AsyncContactForm: { initialMessage?: string } | undefined
  Support: undefined
}

export const support: Feature<Routes, keyof typeof import('./texts/es.json')> = {
  when: 'always',
  routes: {
    AsyncContactForm: () => import('./AsyncContactFormScreen'),
    Support: { load: () => import('./SupportScreen'), when: 'signedIn' },
  },
  texts: {
    es: () => import('./texts/es.json'),
    en: () => import('./texts/en.json'),
  },
  links: [memberLink('supportLink', '/support', { name: 'Support' })],
}
