import {
  CardPaymentFailureReason as Card,
  PaymentDisputeReason as Dispute,
  PaymentType,
} from '@/api-sdk/fr/enums/payments'
import type { Payment } from '@/api-sdk/fr/individual/billingHistory'
import type { FrT } from '../../../typed'

const DISPUTES = {
  [Dispute.DebitNotAuthorized]: 'mandateIssue',
  [Dispute.BankCannotProcess]: 'mandateIssue',
  [Dispute.General]: 'mandateIssue',
  [Dispute.CustomerInitiated]: 'opposition',
  [Dispute.InsufficientFunds]: 'insufficientFunds',
  [Dispute.IncorrectAccountDetails]: 'incorrectBankingInformation',
} as const satisfies Record<Dispute, string>

/** What went wrong with a rejected debit: null for a reason that we don't know. */
export const kindOfDispute = (reason: Dispute | null | undefined) => (reason && DISPUTES[reason]) ?? null

/** What went wrong with a declined card. Where we don't know, it's the bank. */
export function kindOfCardFailure(reason: Card | null | undefined) {
  if (reason === Card.ExpiredCard) return 'cardExpired'
  if (reason === Card.InsufficientFunds) return 'insufficientFunds'
  return Object.values(Card).some((known) => known === reason) ? 'problemWithCard' : 'bankError'
}

export function paymentDisputeReason(reason: Dispute | null | undefined, t: FrT) {
  const kind = kindOfDispute(reason)
  return kind && t(`frShared:paymentDisputeReason.${kind}`)
}

export const cardPaymentFailureReason = (reason: Card | null | undefined, t: FrT) =>
  t(`frShared:cardPaymentFailureReason.${kindOfCardFailure(reason)}`)

/** In a few words, for a list. */
export const failureOf = ({ type, disputeReason, failureReason }: Payment, t: FrT) =>
  type === PaymentType.PaymentCard
    ? cardPaymentFailureReason(failureReason, t)
    : paymentDisputeReason(disputeReason, t)
