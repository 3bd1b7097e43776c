import { caMembers } from './ca/members'
import { caOnboarding } from './ca/onboarding'
import { flags } from './flags'
import { frCover } from './fr/cover'
import { frHouseholds } from './fr/households'
import { frPaymentCard } from './fr/paymentCard'
import { frUsers } from './fr/users'
import { encryption } from './encryption'
import { notifications } from './notifications'
import { officeNetwork } from './officeNetwork'
import { publicSite } from './publicSite'
import { signIn } from './signIn'
import { upgrade } from './upgrade'
import type { Area } from './world'

export const areas: Area[] = [
  signIn,
  caMembers,
  frUsers,
  frCover,
  frHouseholds,
  frPaymentCard,
  caOnboarding,
  publicSite,
  encryption,
  officeNetwork,
  flags,
  upgrade,
  notifications,
]
