/** The kind of an item in a contract proposal. */
export const ProposalItemPluginId = {
  HealthAmendmentFr: 'health_amendment_fr',
  PrevoyanceAmendmentFr: 'prevoyance_amendment_fr',
  PrevoyanceSubscriptionFr: 'prevoyance_subscription_fr',
  LegacyTerminationFr: 'legacy_termination_fr',
  HealthSubscriptionFr: 'health_subscription_fr',
  IndividualHealthAmendmentFr: 'individual_health_amendment_fr',
  CollectiveRetireeIndividualHealthSubscription: 'collective_retiree_individual_health_subscription_fr',
  HealthSubscriptionBe: 'health_subscription_be',
} as const
export type ProposalItemPluginId = (typeof ProposalItemPluginId)[keyof typeof ProposalItemPluginId]

export const ProposalState = {
  Started: 'started',
  Finalized: 'finalized',
  WaitingForApproval: 'waiting_for_approval',
  Expired: 'expired',
  Approved: 'approved',
  AutoApproved: 'auto_approved',
  Cancelled: 'cancelled',
} as const
export type ProposalState = (typeof ProposalState)[keyof typeof ProposalState]

/** How the approver is asked. */
export const ApprovalNotificationType = {
  SignatureEmail: 'signature_email',
  DirectLink: 'direct_link',
  AdminInvitationEmailWithSignatureRedirect: 'admin_invitation_email_with_signature_redirect',
} as const
export type ApprovalNotificationType =
  (typeof ApprovalNotificationType)[keyof typeof ApprovalNotificationType]

/** Who creates a self-serve proposal. */
export const SelfServeCreatorCustomerType = {
  LegalRepresentative: 'legal_representative',
  InternalEmployeeOrExternalAccountant: 'internal_employee_or_external_accountant',
  Tns: 'tns',
  Individual: 'individual',
  Employee: 'employee',
  InternalEmployee: 'internal_employee',
  ExternalAccountant: 'external_accountant',
} as const
export type SelfServeCreatorCustomerType =
  (typeof SelfServeCreatorCustomerType)[keyof typeof SelfServeCreatorCustomerType]
