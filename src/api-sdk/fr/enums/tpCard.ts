/** Of the printed tiers-payant card, which spares the member paying up front. */
export const TP_CARD_STATUS = {
  cancelled: 'cancelled',
  in_review: 'in_review',
  ready_to_send: 'ready_to_send',
  resent_to_company: 'resent_to_company',
  resent_to_user: 'resent_to_user',
  returned: 'returned',
  scrapped: 'scrapped',
  sent: 'sent',
  shipped: 'shipped',
  skipped: 'skipped',
} as const
export type TpCardStatus = (typeof TP_CARD_STATUS)[keyof typeof TP_CARD_STATUS]

export const PhysicalTpCardNonEligibilityReason = {
  NoSsn: 'no_ssn',
  NoBirthDate: 'no_birth_date',
  NotEnrolled: 'not_enrolled',
  Under18Yo: 'under_18yo',
} as const
export type PhysicalTpCardNonEligibilityReason =
  (typeof PhysicalTpCardNonEligibilityReason)[keyof typeof PhysicalTpCardNonEligibilityReason]
