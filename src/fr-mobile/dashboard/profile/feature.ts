import type { Id } from '@/api-sdk/core'
import type { Feature } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../links/memberLink'

interface Routes {
  /** With a newcomer it confirms the addition, once. */
  UserProfileTab: { newlyAddedBeneficiary?: { insuranceProfileId: Id } } | undefined
  BeneficiaryUsefulDocuments: undefined
  UserConfidentialityAndSecurity: undefined
}

export const profileTab: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    UserProfileTab: {
      load: () => import('./UserProfileTabScreen'),
      in: 'Dashboard',
      aliases: ['UserProfile'],
    },
    BeneficiaryUsefulDocuments: () => import('./BeneficiaryUsefulDocumentsScreen'),
    UserConfidentialityAndSecurity: () => import('./UserConfidentialityAndSecurityScreen'),
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
  links: [memberLink('userProfileTabLink', '/profile', { name: 'UserProfileTab' })],
}
