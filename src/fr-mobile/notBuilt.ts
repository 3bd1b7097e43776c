import type { FrRouteName } from './typed'

/** Routes that something leads to, but that have no screen yet. Take a line out when its screen comes. */
export const notBuilt = [
  // Signed out
  'LoginAs',
  'BeneficiarySignup',
  'MFAPendingOperation',
  // Tabs
  'HealthTab',
  'ShopTab',
  // Account states
  'EmployeeOnboarding',
  'EmployeeExemption',
  'FinishExemptingOnWeb',
  'Exempted',
  'EndedExempted',
  'InvalidAccount',
  'AdminDashboard',
  // Claims
  'CareEventDetail',
  'CareEventDetailList',
  'CareVisitDetail',
  'ArchiveCareEvent',
  'Overpayment',
  'PrevoyanceEventDetails',
  'AniDashboard',
  'SurcoSuspicionFlowConfirmation',
  // Documents
  'InsuranceDocumentDetails',
  'InsuranceDocumentsGroup',
  'PECRequestDetail',
  'QuotePage',
  'QuoteDetails',
  'QuoteDocuments',
  'FileUploadPreview',
  'DocumentPreview',
  'UploadDocument',
  'UploadPreview',
  'UploadedDuplicate',
  'PostCareActionsV2',
  // Coverage
  'Coverage',
  'HealthGuaranteeDetailV2',
  'SubscribeOption',
  // Cards and profile
  'KivoCard',
  'KivoCards',
  'KivoPaymentCardRecoveryDetails',
  'BeneficiaryProfile',
  'Notifications',
  // Help
  'Help',
  'HelpArticle',
  'HelpArticleV2',
  'PolicyNotStartedHelp',
  'PolicyEndedHelp',
  'PrevoyanceCoverageHelpCenter',
  'HospitalTypeOfVisitDialog',
  'ContactCare',
  'ContactCareModal',
  'IntercomWebComposer',
  'AsyncContactForm',
  // Care
  'MedicalChat',
  'MedicalConversation',
  'KivoMap',
  'DoctorDetails',
] as const

/** What leads to a route asks this first, and is left out or can't be pressed. */
export const isBuilt = (name: FrRouteName) => !(notBuilt as readonly string[]).includes(name)
