import type { EyewearBeneficiaryEligibility } from '../../../src/api-sdk/fr/glasses'
import type { CareAct } from '../../../src/api-sdk/fr/records/careEvent'
import { day } from '../../http'
import type { World } from '../../world'
import { frClaims } from '../claims/claims'
import { frTeletransmission } from '../claims/otherPayers'
import type { Member } from '../member'
import { frMembers } from '../members'

type Verdict = Pick<EyewearBeneficiaryEligibility, 'canSubmitOrder' | 'problem' | 'forfaitRenewalDate'>

const MAY_ORDER: Verdict = { canSubmitOrder: true, problem: null, forfaitRenewalDate: null }
const LUMEN = 501
const isForGlasses = ({ codeActe }: CareAct) => codeActe === 'OPT'

function twoYearsAfter(date: string) {
  const later = new Date(date)
  later.setUTCFullYear(later.getUTCFullYear() + 2)
  return later.toISOString().slice(0, 10)
}

/** Who may order glasses: `const opticians = world.state(frOpticians)`. */
export function frOpticians(world: World) {
  const members = world.state(frMembers)
  const claims = world.state(frClaims)
  const links = world.state(frTeletransmission)
  /** By user id: the days on which they ordered glasses here. */
  const orderedOn = new Map<number, string[]>()

  const refused = (problem: string, forfaitRenewalDate: string | null = null): Verdict => ({
    canSubmitOrder: false,
    problem,
    forfaitRenewalDate,
  })

  function verdictOn({ user, profile }: Member): Verdict {
    if (!profile) return refused('enrollment_pending')
    // Children break theirs, and grow out of them.
    if (profile.lastEnrollmentType === 'child') return MAY_ORDER
    const start = profile.currentPolicy?.startDate
    if (!start || start > day()) return refused('enrollment_pending')
    if ((links.get(profile.id) ?? (profile.ssn ? 'active' : 'no_teletransmission')) !== 'active')
      return refused('teletransmission_inactive')
    const pairs = claims.of([profile.id]).filter(({ careActs }) => careActs.some(isForGlasses))
    const last = [
      ...pairs.filter((pair) => pair.totalReimbursedByKivo > 0).map(({ careDate }) => careDate),
      ...(orderedOn.get(user.id) ?? []),
    ]
      .sort()
      .at(-1)
    const renewsOn = last && twoYearsAfter(last)
    if (renewsOn && renewsOn > day()) return refused('forfait_already_used', renewsOn)
    // An earlier insurer's pair shows only in the refusal.
    return pairs.some(({ publicStatus }) => publicStatus === 'no_kivo_refund_limit_reached')
      ? refused('forfait_already_used')
      : MAY_ORDER
  }

  return {
    verdictOn,
    orderedOn,
    canAccess: (member: Member) => members.coverOf(member)?.contract.id === LUMEN,
  }
}
