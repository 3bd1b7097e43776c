/** Premiums are taken from the billing account; reimbursements go to the settlement account. */
export const IbanType = {
  Billing: 'billing',
  Settlement: 'settlement',
} as const
export type IbanType = (typeof IbanType)[keyof typeof IbanType]

export const ContractPaymentMethod = {
  SepaDebit: 'sepa_debit',
} as const
export type ContractPaymentMethod = (typeof ContractPaymentMethod)[keyof typeof ContractPaymentMethod]

export const PaymentType = {
  PaymentCard: 'payment_card',
  SepaDebit: 'sepa_debit',
} as const
export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType]

export const PaymentStatus = {
  Pending: 'pending',
  Succeeded: 'succeeded',
  Failed: 'failed',
} as const
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus]

export const PaymentDisputeReason = {
  BankCannotProcess: 'bank_cannot_process',
  CustomerInitiated: 'customer_initiated',
  DebitNotAuthorized: 'debit_not_authorized',
  General: 'general',
  IncorrectAccountDetails: 'incorrect_account_details',
  InsufficientFunds: 'insufficient_funds',
} as const
export type PaymentDisputeReason = (typeof PaymentDisputeReason)[keyof typeof PaymentDisputeReason]

export const CardPaymentFailureReason = {
  CardNotSupported: 'card_not_supported',
  CardVelocityExceeded: 'card_velocity_exceeded',
  ExpiredCard: 'expired_card',
  IncorrectCvc: 'incorrect_cvc',
  IncorrectNumber: 'incorrect_number',
  IncorrectPin: 'incorrect_pin',
  IncorrectZip: 'incorrect_zip',
  InsufficientFunds: 'insufficient_funds',
  InvalidAccount: 'invalid_account',
  InvalidCvc: 'invalid_cvc',
  InvalidExpiryMonth: 'invalid_expiry_month',
  InvalidExpiryYear: 'invalid_expiry_year',
  InvalidNumber: 'invalid_number',
  LostCard: 'lost_card',
  NewAccountInformationAvailable: 'new_account_information_available',
  OfflinePinRequired: 'offline_pin_required',
  OnlineOrOfflinePinRequired: 'online_or_offline_pin_required',
  PickupCard: 'pickup_card',
  PinTryExceeded: 'pin_try_exceeded',
  RestrictedCard: 'restricted_card',
  StolenCard: 'stolen_card',
  WithdrawalCountLimitExceeded: 'withdrawal_count_limit_exceeded',
} as const
export type CardPaymentFailureReason =
  (typeof CardPaymentFailureReason)[keyof typeof CardPaymentFailureReason]

export const InvoiceSettlementStatus = {
  FullySettled: 'fully_settled',
  PartiallySettled: 'partially_settled',
} as const
export type InvoiceSettlementStatus = (typeof InvoiceSettlementStatus)[keyof typeof InvoiceSettlementStatus]

export const RecoveryStep = {
  NotInRecovery: 'not_in_recovery',
  FormalNoticeSent: 'formal_notice_sent',
  BenefitsSuspended: 'benefits_suspended',
  ContractTerminated: 'contract_terminated',
} as const
export type RecoveryStep = (typeof RecoveryStep)[keyof typeof RecoveryStep]
