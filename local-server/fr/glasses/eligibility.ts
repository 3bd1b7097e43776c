import type { EyewearBeneficiaryEligibility } from '../../../src/api-sdk/fr/glassesOrders'
import { day } from '../../http'
import type { World } from '../../world'
import { frClaims } from '../claims/claims'
import { frTeletransmission, linkOf } from '../claims/otherPayers'
import { coverPeriodOf, type Member } from '../member'
import { frMembers, type Insured } from '../members'

type Verdict = Pick<EyewearBeneficiaryEligibility, 'canSubmitOrder' | 'problem' | 'forfaitRenewalDate'>

const MAY_ORDER: Verdict = { canSubmitOrder: true, problem: null, forfaitRenewalDate: null }
const LUMEN = 501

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
  /** By the order's id: who has glasses from here, and since when. */
  const ordered = new Map<number, { wearer: number; on: string }>()

  const refused = (problem: string, forfaitRenewalDate: string | null = null): Verdict => ({
    canSubmitOrder: false,
    problem,
    forfaitRenewalDate,
  })

  /** The cover pays one pair in two years. `renewsOn` is known when it has paid the last one itself. */
  function allowanceOf({ user, profile }: Pick<Insured, 'user' | 'profile'>) {
    const pairs = claims
      .of([profile.id])
      .filter(({ careActs }) => careActs.some(({ codeActe }) => codeActe === 'OPT'))
    const paid = pairs.filter(({ totalReimbursedByKivo }) => totalReimbursedByKivo > 0)
    const ours = [...ordered.values()].filter(({ wearer }) => wearer === user.id)
    const last = [...paid.map(({ careDate }) => careDate), ...ours.map(({ on }) => on)].sort().at(-1)
    const renewsOn = last && twoYearsAfter(last)
    if (renewsOn && renewsOn > day()) return { isUsed: true, renewsOn }
    // An earlier insurer's pair shows only in the refusal of the next.
    const isUsed = pairs.some(
      ({ publicStatus, careDate }) =>
        publicStatus === 'no_kivo_refund_limit_reached' && twoYearsAfter(careDate) > day(),
    )
    return { isUsed, renewsOn: null }
  }

  function verdictOn(member: Member): Verdict {
    const { user, profile } = member
    if (!profile) return refused('enrollment_pending')
    // Children break theirs, and grow out of them.
    if (profile.lastEnrollmentType === 'child') return MAY_ORDER
    const cover = coverPeriodOf(member)
    if (!cover.isStarted) return refused('enrollment_pending')
    if (cover.isEnded) return refused('enrollment_ended')
    if (linkOf(links, profile) !== 'active') return refused('teletransmission_inactive')
    const { isUsed, renewsOn } = allowanceOf({ user, profile })
    return isUsed ? refused('forfait_already_used', renewsOn) : MAY_ORDER
  }

  return {
    allowanceOf,
    verdictOn,
    ordered,
    canAccess: (member: Member) => members.coverOf(member)?.contract.id === LUMEN,
  }
}
