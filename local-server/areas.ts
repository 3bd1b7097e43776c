import { algolia } from './outside/algolia'
import { caMembers } from './ca/members'
import { caOnboarding } from './ca/onboarding'
import { contentful } from './outside/contentful'
import { flags } from './common/flags'
import { frClaimAreas } from './fr/claimAreas'
import { frCover } from './fr/cover'
import { frPrevoyancePlan } from './fr/coverage/prevoyancePlan'
import { frCoverage } from './fr/coverage/coverage'
import { frFeedback } from './fr/feedback'
import { frAudience } from './fr/help/audience'
import { frHouseholds } from './fr/households'
import { frPaymentCard } from './fr/paymentCard'
import { frUsers } from './fr/users'
import { encryption } from './common/encryption'
import { notifications } from './common/notifications'
import { officeNetwork } from './common/officeNetwork'
import { publicSite } from './outside/publicSite'
import { signIn } from './common/signIn'
import { staff } from './common/staff'
import { support } from './common/support'
import { upgrade } from './common/upgrade'
import { uploads } from './common/uploads'
import type { Area } from './world'

export const areas: Area[] = [
  signIn,
  caMembers,
  frUsers,
  frCover,
  frCoverage,
  frPrevoyancePlan,
  frHouseholds,
  frFeedback,
  frPaymentCard,
  ...frClaimAreas,
  uploads,
  caOnboarding,
  publicSite,
  encryption,
  officeNetwork,
  staff,
  flags,
  upgrade,
  support,
  contentful,
  algolia,
  frAudience,
  notifications,
]
