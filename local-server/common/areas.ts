import type { Area } from '../world'
import { clinicAreas } from './clinic/areas'
import { encryption } from './encryption'
import { flags } from './flags'
import { officeNetwork } from './officeNetwork'
import { pushTokens } from './pushTokens'
import { signIn } from './signIn'
import { staff } from './staff'
import { support } from './support'
import { upgrade } from './upgrade'
import { uploads } from './uploads'

/** What the insurer answers alike in every country. */
export const commonAreas: Area[] = [
  signIn,
  uploads,
  encryption,
  officeNetwork,
  staff,
  flags,
  upgrade,
  support,
  pushTokens,
  ...clinicAreas,
]
