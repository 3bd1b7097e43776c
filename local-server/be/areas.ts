import type { Area } from '../world'
import { beCover } from './cover'
import { beDocuments } from './documents'
import { beFlags } from './flags'
import { beJournal } from './journal'
import { beMembers } from './members'
import { beRepayments } from './repayments'
import { beSupport } from './support'
import { beSwitches } from './switches'

/** What the Belgian app is answered. */
export const beAreas: Area[] = [
  beMembers,
  beFlags,
  beCover,
  beJournal,
  beRepayments,
  beDocuments,
  beSwitches,
  beSupport,
]
