// Where a claim stands. Whatever shows one asks here, so that a row, a heading and an alert can't contradict each other.
import {
  CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS,
  CARE_EVENTS_MISSING_INFO,
  CLAIM_STAGES,
  type MissingInfo,
  type StatusStage,
} from '@/api-sdk/fr/enums/careEvents'
import { BlockReimbursementReason } from '@/api-sdk/fr/enums/portability'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import type { UserState } from '@/api-sdk/fr/records/user'
import { getNumberOfDaysBetweenDates } from '@/foundation/dates'
import { isCoveredOn } from '../coverPeriod'
import type { PortabilityBlock } from '../policyRules'
import {
  canBeSent,
  CARE_DATE_DELAY_FOR_PREEMPTIVE_RESOLUTION_FLOW,
  getMissingInfoItems,
  isPharmacyEventWithPHNClaims,
} from './missingInfo'

/**
 * "late": a paper may still come by itself, but the member can send it already. "confirmPayment" and "unpaid": only the
 * public scheme has paid the practitioner directly, and the member says whether they paid the rest. "linked": a paper is
 * missing for another claim that goes with this one. "unknown": the claim isn't settled, and its status is newer than the
 * app, so nobody here can say what it waits for.
 */
export type Stage =
  | StatusStage
  | 'late'
  | 'otherInsurer'
  | 'confirmPayment'
  | 'unpaid'
  | 'portabilityProof'
  | 'portabilityCheck'
  | 'portabilityStart'
  | 'unknown'

/** What decides beside the claim itself. */
export interface ClaimCase {
  tpPartial: boolean
  /** Why nothing is paid out to a member whose cover goes on after their job. */
  portabilityBlock?: PortabilityBlock
  /** The same of the job before, whose cover went on until `formerEnd`. Each cover holds back its own cares. */
  formerBlock?: PortabilityBlock
  formerEnd?: string | null
  /** The days after a cover that seems to be over, and goes on once the end of the job is proved: until the next cover. */
  unproven?: { after: string; before?: string | null; block: PortabilityBlock }
  /** When the household had a contract of its own: then a suspension waits for their premiums, and for no company's. */
  ownContracts?: readonly Pick<UserState, 'startDate' | 'endDate'>[]
}

const UNDER_WAY = [
  'missing',
  'otherInsurer',
  'confirmPayment',
  'unpaid',
  'late',
  'awaited',
  'reading',
  'linked',
  'computing',
  'unknown',
] as const satisfies Stage[]
export type StageUnderWay = (typeof UNDER_WAY)[number]
const DOUBTED: readonly Stage[] = ['unproven', 'inReview', 'refused']

/** Kivo's share isn't known yet. */
export const isUnderWay = (stage: Stage): stage is StageUnderWay => UNDER_WAY.some((one) => one === stage)

/** It is doubted that the care took place. */
export const isDoubted = (stage: Stage) => DOUBTED.includes(stage)

/** What is left to pay may still be reimbursed. */
export const isUndecided = (stage: Stage) => isUnderWay(stage) || (isDoubted(stage) && stage !== 'refused')

/** For the proofs that follow a job, for our check of them, or for the month in which the first can be sent. */
export const waitsForPortability = (stage: Stage) =>
  stage === 'portabilityProof' || stage === 'portabilityCheck' || stage === 'portabilityStart'

/** Nothing more is to come, from Kivo or from the member. */
export const isSettled = (stage: Stage): stage is 'paid' | 'closed' => stage === 'paid' || stage === 'closed'

/** What Kivo owes for the claim and hasn't paid out. */
export const getUnpaidReimbursement = (careEvent: CareEventPublic) =>
  Math.max((careEvent.totalReimbursedByKivo ?? 0) - careEvent.totalAmountPaidByKivo, 0)

const MOST_IN_CENTS = 100_000
const PAYMENT_CODES: readonly MissingInfo[] = [
  CARE_EVENTS_MISSING_INFO.tp_partiel_requires_proof,
  CARE_EVENTS_MISSING_INFO.tp_partiel_auto_refund,
]

/** We need to know whether the member paid what the public scheme didn't. */
const isPaymentInQuestion = ({ totalSpentAmount, careActs }: CareEventPublic) =>
  totalSpentAmount < MOST_IN_CENTS &&
  careActs.some(
    (act) =>
      !act.hasIndicationOfNonPayment && act.missingInfoArray.some((code) => PAYMENT_CODES.includes(code)),
  )

function getStageOfPapers(careEvent: CareEventPublic, tpPartial: boolean): Stage {
  const isAsked = careEvent.publicStatus === CARE_EVENTS_IN_PROGRESS_MISSING_DOCUMENT_STATUS
  // The member has answered, and the status hasn't followed yet.
  if (tpPartial && isAsked && careEvent.careActs.some((act) => act.hasIndicationOfNonPayment)) return 'unpaid'
  if (tpPartial && isPaymentInQuestion(careEvent)) return 'confirmPayment'

  const codes = getMissingInfoItems(careEvent)
  if (codes.length > 0 && !codes.some(canBeSent))
    return codes.includes(CARE_EVENTS_MISSING_INFO.surco_suspicion) ? 'otherInsurer' : 'hospital'

  // A pharmacy's papers and another insurer's statement never come by themselves: the member is asked at once.
  const neverComes =
    isPharmacyEventWithPHNClaims(careEvent) ||
    codes.includes(CARE_EVENTS_MISSING_INFO.surco_mutuelle_decompte)
  if (isAsked || neverComes) return 'missing'
  const age = getNumberOfDaysBetweenDates(careEvent.careDate, Date.now())
  return age > CARE_DATE_DELAY_FOR_PREEMPTIVE_RESOLUTION_FLOW ? 'late' : 'awaited'
}

function getStageOfPortability(block: PortabilityBlock): Stage {
  if (block === BlockReimbursementReason.AniEntry) return 'portabilityStart'
  return block === 'beingChecked' ? 'portabilityCheck' : 'portabilityProof'
}

export function getStage(careEvent: CareEventPublic, claimCase: ClaimCase): Stage {
  const { tpPartial, portabilityBlock, unproven, formerBlock, formerEnd, ownContracts = [] } = claimCase
  const careDay = careEvent.careDate.slice(0, 10)
  const isOutsideCover = careEvent.publicStatus === 'no_kivo_refund_outside_of_covered_dates'
  const mayBeCovered = unproven && careDay > unproven.after && (!unproven.before || careDay < unproven.before)
  if (isOutsideCover && mayBeCovered) return getStageOfPortability(unproven.block)
  const isOver = Boolean(careEvent.processingDate) && !getUnpaidReimbursement(careEvent)
  const newStage = isOver ? 'closed' : 'unknown'
  const stage = (CLAIM_STAGES as Partial<Record<string, StatusStage>>)[careEvent.publicStatus] ?? newStage
  if (stage === 'missing' || stage === 'awaited') return getStageOfPapers(careEvent, tpPartial)
  if (stage === 'suspended' && ownContracts.some((contract) => isCoveredOn(careDay, contract)))
    return 'unpaidPremiums'
  // Any other hold is named by the status itself.
  const isExplained = stage !== 'blocked' && !isSettled(stage)
  const isFormer = !!formerEnd && careDay <= formerEnd
  const ownBlock = isFormer ? formerBlock : portabilityBlock
  // Where the status itself tells of a member who is blocked, the present cover's proofs explain an older care's hold too.
  const block = ownBlock ?? (stage === 'blocked' ? portabilityBlock : undefined)
  if (!block || isExplained || !getUnpaidReimbursement(careEvent)) return stage
  return getStageOfPortability(block)
}
