import type { Area } from '../world'
import { beCards } from './cards'
import { beBlockedRequests } from './blockedRequests'
import { beClaims } from './claims'
import { beClinic } from './clinic'
import { beCompanyAreas } from './company/areas'
import { beCover } from './cover'
import { beDependents } from './dependents'
import { beDocuments } from './documents'
import { beFlags } from './flags'
import { beHospital } from './hospital'
import { beItsme } from './itsme'
import { beJournal } from './journal'
import { beMembers } from './members'
import { bePrivacy } from './privacy'
import { beProfile } from './profile'
import { beRepayments } from './repayments'
import { beSevereIllnesses } from './severeIllnesses'
import { beSupport } from './support'
import { beSwitches } from './switches'
import { beUploads } from './uploads'

/** What the Belgian app is answered. */
export const beAreas: Area[] = [
  beMembers,
  beProfile,
  bePrivacy,
  beCards,
  beClaims,
  beFlags,
  beCover,
  beDependents,
  beJournal,
  beRepayments,
  beDocuments,
  beUploads,
  beBlockedRequests,
  beHospital,
  beSevereIllnesses,
  beSwitches,
  beSupport,
  beClinic,
  beItsme,
  ...beCompanyAreas,
]
