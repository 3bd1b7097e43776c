/*
 * Gives the signed-out app an impersonation screen, loaded on demand, and two links from shared
 * helpers. The name passed to the second link must match the key in `routes`.
 */
import type { Feature } from '@/shared/common-mobile/app/feature'
import { dogfoodLink, impersonateLink } from '@/shared/common-mobile/deep-links/staffLinks'
import type { ImpersonateParams } from '@/shared/common-mobile/impersonation/feature'

export const developer: Feature<{ Impersonate: ImpersonateParams }> = {
  when: 'signedOut',
  routes: { Impersonate: () => import('@/shared/common-mobile/impersonation/ImpersonateScreen') },
  links: [
    dogfoodLink('/dogfood-2c8e0f47-b93d-4e35-9a72-d05b3c18e6a9'),
    impersonateLink('impersonateLink', 'Impersonate'),
  ],
}
