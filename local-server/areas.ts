import { algolia } from './algolia'
import { caMembers } from './ca/members'
import { caOnboarding } from './ca/onboarding'
import { contentful } from './contentful'
import { flags } from './flags'
import { frClaimAreas } from './fr/claimAreas'
import { frCover } from './fr/cover'
import { frPrevoyancePlan } from './fr/coverage/prevoyancePlan'
import { frCoverage } from './fr/coverage/coverage'
import { frFeedback } from './fr/feedback'
import { frAudience } from './fr/help/audience'
import { frHouseholds } from './fr/households'
import { frPaymentCard } from './fr/paymentCard'
import { frUsers } from './fr/users'
import { encryption } from './encryption'
import { notifications } from './notifications'
import { officeNetwork } from './officeNetwork'
import { publicSite } from './publicSite'
import { signIn } from './signIn'
import { staff } from './staff'
import { support } from './support'
import { upgrade } from './upgrade'
import { uploads } from './uploads'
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
