import { caMembers } from './ca/members'
import { flags } from './flags'
import { encryption } from './encryption'
import { notifications } from './notifications'
import { officeNetwork } from './officeNetwork'
import { signIn } from './signIn'
import { upgrade } from './upgrade'
import type { Area } from './world'

export const areas: Area[] = [
  signIn,
  caMembers,
  encryption,
  officeNetwork,
  flags,
  upgrade,
  notifications,
]
