// Which step of an order of glasses follows which.
import { isSameId, type Id } from '@/api-sdk/core'
import type { EyewearUserEligibility, PrescriptionProblem } from '@/api-sdk/fr/eyewear'
import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { policyIsAni } from '../../../../policy/policyRules'
import { isMeantFor, mayOrder, type Family } from '../../../../shopping/glasses/wearers'

type Frame = Pick<EyewearFrame, 'forKid' | 'clipOnAvailable'>
type Proof = Pick<Policy, 'aniJustificationRequirement'>

export const mayAGrownUpOrder = (family: Family, grownUpIds: readonly Id[]) =>
  family.some((person) => mayOrder(person) && isMeantFor({ forKid: false }, person, grownUpIds))

/**
 * Who may be asked about. An adult's frame that was chosen for a child is offered to everybody: a link says so too
 * easily, and young adults wear adults' frames.
 */
export function wearersOf(frame: Frame, forKid: boolean, family: Family, grownUpIds: readonly Id[]) {
  if (forKid && !frame.forKid) return family
  const wearers = family.filter((person) => isMeantFor(frame, person, grownUpIds))
  return wearers.some(mayOrder) ? wearers : family
}

export const isProven = (policy: Proof | null | undefined) =>
  policy?.aniJustificationRequirement === 'justification_provided'

const isSameMonth = (day: string, other: string) => day.slice(0, 7) === other.slice(0, 7)

interface Facts {
  frame: Frame & Pick<EyewearFrame, 'status'>
  /** Chosen for a child, as each frame for children is. */
  forKid: boolean
  policy: (Proof & Pick<Policy, 'aniStartOn'>) | null
  eligibility: Pick<EyewearUserEligibility, 'problem'>
  family: Family
  grownUpIds: readonly Id[]
  memberId: Id | null
  /** A day. */
  today: string
}
type Step = 'EyewearCheckoutBeneficiarySelection' | 'EyewearCheckoutTT' | ReturnType<typeof firstOption>

/** Nothing when the frame is sold out. */
export function firstStep(facts: Facts) {
  const { frame, policy, family, memberId, today } = facts
  if (frame.status === 'out_of_stock') return undefined
  const start = policy?.aniStartOn
  if (start && policyIsAni(policy, today) && policy.aniJustificationRequirement) {
    // The proof of its first month can be sent on the way, and once it is sent, nothing holds the order up.
    if (!isSameMonth(start, today)) return 'EyewearCheckoutAni'
    // Only the policy's holder can prove that they look for work.
    const isHolder = family.some(({ type, userId }) => type === 'primary' && isSameId(userId, memberId))
    if (!isProven(policy)) return isHolder ? 'EyewearCheckoutAniFirstMonth' : 'EyewearCheckoutAni'
  }
  return afterProof(facts)
}

export function afterProof(facts: Omit<Facts, 'policy' | 'memberId' | 'today'>): Step {
  const { frame, forKid, eligibility, family, grownUpIds } = facts
  if (!forKid && !mayAGrownUpOrder(family, grownUpIds) && eligibility.problem === 'teletransmission_inactive')
    return 'EyewearCheckoutTT'
  const [wearer, ...others] = wearersOf(frame, forKid, family, grownUpIds)
  const isClear = wearer && !others.length && forKid === frame.forKid && isMeantFor(frame, wearer, grownUpIds)
  // Whoever may not order reads why beside their name. A child's frame takes no adult's allowance unasked.
  return isClear && wearer.canSubmitOrder ? firstOption(frame) : 'EyewearCheckoutBeneficiarySelection'
}

/** It holds the order up until something is settled elsewhere. */
export const isGate = (step: ReturnType<typeof firstStep>) =>
  step === 'EyewearCheckoutAni' || step === 'EyewearCheckoutTT'

/** After it is known who will wear them. */
export function firstOption({ forKid, clipOnAvailable }: Frame) {
  if (!forKid) return 'EyewearCheckoutBlueFilterOption'
  return clipOnAvailable ? 'EyewearCheckoutClipOnOption' : 'EyewearCheckoutPrescription'
}

export const afterBlueFilter = ({ clipOnAvailable }: Frame) =>
  clipOnAvailable ? 'EyewearCheckoutClipOnOption' : 'EyewearCheckoutPrescription'

/** The distance between a child's pupils isn't written on the prescription. */
export const afterPrescription = ({ forKid }: Pick<Frame, 'forKid'>) =>
  forKid ? 'EyewearCheckoutPupillaryDistance' : 'EyewearCheckoutDelivery'

/** A problem is told, with its way out, where the paper was chosen. */
export const afterCheck = (frame: Frame, problems: readonly PrescriptionProblem[]) =>
  problems.length ? 'EyewearCheckoutPrescription' : afterPrescription(frame)
