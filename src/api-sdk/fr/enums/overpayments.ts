export const OverpaymentEventType = {
  OverpaidCareEvent: 'overpaid_care_event',
  RepaymentFromMember: 'repayment_from_member',
  WithheldFromCareEvents: 'withheld_from_care_events',
  OverpaidCancelledCareEvent: 'overpaid_cancelled_care_event',
} as const
export type OverpaymentEventType = (typeof OverpaymentEventType)[keyof typeof OverpaymentEventType]

export const OverpaymentReason = {
  HasLateTpDecompte: 'has_late_tp_decompte',
  CareOutsideOfCoveragePeriod: 'care_outside_of_coverage_period',
  RetroactiveChangeInCoveragePeriod: 'retroactive_change_in_coverage_period',
  DocumentWasReparsed: 'document_was_reparsed',
  CareTypeNotCoveredByCoverage: 'care_type_not_covered_by_coverage',
  CareActWasMismatched: 'care_act_was_mismatched',
  FraudConfirmed: 'fraud_confirmed',
  OtherOrNone: 'other_or_none',
} as const
export type OverpaymentReason = (typeof OverpaymentReason)[keyof typeof OverpaymentReason]

export const OverpaymentSeverity = {
  LowSeverity: 'low_severity',
  HighSeverity: 'high_severity',
} as const
export type OverpaymentSeverity = (typeof OverpaymentSeverity)[keyof typeof OverpaymentSeverity]
