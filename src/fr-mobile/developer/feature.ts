import type { Feature } from '@/shared/common-mobile/app/feature'
import { dogfoodLink, impersonateLink } from '@/shared/common-mobile/deep-links/staffLinks'
import type { ImpersonateParams } from '@/shared/common-mobile/impersonation/feature'
import { DOGFOOD_PATH } from '../links/staffLinks'

interface Routes {
  OndrelShowcase: undefined
  LoginAs: ImpersonateParams
}

export const developer: Feature<Routes> = {
  when: 'always',
  routes: {
    OndrelShowcase: () => import('./OndrelShowcaseScreen'),
    LoginAs: () => import('@/shared/common-mobile/impersonation/ImpersonateScreen'),
  },
  links: [dogfoodLink(DOGFOOD_PATH), impersonateLink('loginAsLink', 'LoginAs')],
}
