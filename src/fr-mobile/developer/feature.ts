import type { Feature } from '@/shared/common-mobile/app/feature'
import { dogfoodLink, impersonateLink } from '@/shared/common-mobile/deep-links/staffLinks'
import type { ImpersonateParams } from '@/shared/common-mobile/impersonation/feature'
import { DOGFOOD_PATH } from '../links/staffLinks'

interface Routes {
  OndrelShowcase: undefined
  OpenDeepLink: undefined
  LoginAs: ImpersonateParams
}

export const developer: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  when: 'always',
  routes: {
    OndrelShowcase: () => import('./OndrelShowcaseScreen'),
    OpenDeepLink: () => import('./OpenDeepLinkScreen'),
    LoginAs: () => import('@/shared/common-mobile/impersonation/ImpersonateScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [dogfoodLink(DOGFOOD_PATH), impersonateLink('loginAsLink', 'LoginAs')],
}
