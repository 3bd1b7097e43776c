import type { CareEventStatus, MissingInfo } from '../../../src/api-sdk/fr/enums/careEvents'
import type {
  CareEventOutOfPocket,
  CareEventPublic,
  ReimbursementDetail,
} from '../../../src/api-sdk/fr/records/careEvent'
import { day } from '../../http'

/** A kind of care. */
export interface Care {
  label: string
  emoji: string
  codeActe: string
  guarantee: string
  professional?: number
  /** Within a visit, 1 names it. */
  priority?: number
}

/** What happened, in cents and in days from today. Every total of the record follows from it. */
export interface Story {
  on: number
  spent: number
  /** The public scheme's tariff, its rate in per cent, and what it keeps back for the member's flat share. */
  secu?: [base: number, rate: number, kept?: number]
  kivo?: number
  otherInsurer?: number
  status?: CareEventStatus
  /** Who paid the practitioner directly. Kivo alone when its card was used: the public scheme then pays the member. */
  direct?: 'secu' | 'kivo' | 'both'
  /** The transfer that pays Kivo's share, and its day. One in the future hasn't arrived. */
  transfer?: [id: number, on: number]
  /** Of the account that is paid, when it isn't the usual sample one. */
  ibanEnd?: string
  /** Paid by mistake on top of Kivo's share, by a transfer of its own. */
  overpaid?: number
  /** Kept from Kivo's share, for what was overpaid on another claim. */
  withheld?: [amount: number, careEventId: number]
  missing?: MissingInfo[]
  /** Why something is left to pay, once that is known. */
  left?: Pick<CareEventOutOfPocket, 'reason'> & Partial<CareEventOutOfPocket>
  documents?: number[]
}

function reimbursementDetails({ kivo = 0, direct, transfer, ibanEnd = '0189', overpaid, withheld }: Story) {
  const entry = (amount: number, fields: Partial<ReimbursementDetail>): ReimbursementDetail => ({
    amount,
    isOverReimbursed: false,
    isReimbursedByTp: false,
    isInduRecovery: false,
    induRecoveryCareEventId: null,
    payment: null,
    ...fields,
  })
  if (direct === 'both' || direct === 'kivo') return [entry(kivo, { isReimbursedByTp: true })]
  if (!transfer) return []

  const [, on] = transfer
  const payment = (amount: number) => ({
    amount,
    estimatedReceiptDate: day(on),
    receivedAt: on < 0 ? `${day(on)}T12:00:00` : null,
    ibanEnd,
  })
  const sent = kivo - (withheld?.[0] ?? 0)
  const entries = [entry(sent, { payment: payment(sent) })]
  if (overpaid) entries.push(entry(overpaid, { isOverReimbursed: true, payment: payment(overpaid) }))
  if (withheld)
    entries.push(entry(withheld[0], { isInduRecovery: true, induRecoveryCareEventId: withheld[1] }))
  return entries
}

export function newCareEvent(
  id: number,
  insuranceProfileId: number,
  care: Care,
  story: Story,
): CareEventPublic {
  const { on, spent, kivo = 0, otherInsurer = 0, direct, transfer, missing = [], left } = story
  const [secuBase, secuRate, kept = 0] = story.secu ?? [0, 0]
  const secu = Math.round((secuBase * secuRate) / 100) - kept
  const secuDirect = direct === 'secu' || direct === 'both' ? secu : 0
  const kivoDirect = direct === 'kivo' || direct === 'both' ? kivo : 0
  const covered = secu + kivo + otherInsurer
  const details = reimbursementDetails(story)
  const paid = details.reduce((sum, { amount }) => sum + amount, 0)
  const actId = id + 100
  const shares = { totalSpent: spent, secuBase, secuRate, secuPart: secu, kivoPart: kivo }

  return {
    id,
    insuranceProfileId,
    label: care.label,
    emoji: care.emoji,
    healthProfessionalId: care.professional ?? null,
    careEventDisplayId: null,
    careEventDisplayPriority: care.priority ?? 1,
    careDate: day(on),
    processingDate: covered + kept === spent || left ? day(Math.min(on + 2, 0)) : null,
    estimatedPaymentDate: transfer ? day(transfer[1]) : null,
    estimatedSecuPaymentDate: secu > secuDirect ? day(on + 3) : null,
    publicStatus: story.status ?? 'refunded',
    isArchived: false,
    isFullyReimbursedByTp: direct === 'both' && covered === spent,
    isFullyInParcoursDeSoins: left?.reason !== 'out_of_pds',
    totalSpentAmount: spent,
    totalCoveredAmount: covered,
    totalAmountPaidByKivo: paid,
    totalReimbursedBySecu: secu,
    totalReimbursedBySecuThroughTp: secuDirect,
    totalReimbursedByKivo: kivo,
    totalReimbursedByKivoThroughTp: kivoDirect,
    totalReimbursedByOtherInsurer: otherInsurer,
    totalReimbursedToUser: covered - secuDirect - kivoDirect,
    outOfPocket: left
      ? [
          {
            label: care.label,
            detailedReason: null,
            guaranteesShortCodes: [care.guarantee],
            ...shares,
            outOfPocketPart: spent - covered,
            ...left,
          },
        ]
      : [],
    overpaymentReason: story.overpaid ? (direct ? 'has_late_tp_decompte' : 'document_was_reparsed') : null,
    reimbursementIds: transfer ? [transfer[0], ...(story.overpaid ? [transfer[0] + 100] : [])] : [],
    reimbursementDetails: details,
    relatedInsuranceDocumentIds: story.documents ?? [],
    careActs: [
      { id: actId, codeActe: care.codeActe, hasIndicationOfNonPayment: false, missingInfoArray: missing },
    ],
    carePaymentInfo: missing.some((code) => code.startsWith('tp_partiel')) ? { careActIds: [actId] } : null,
  }
}
