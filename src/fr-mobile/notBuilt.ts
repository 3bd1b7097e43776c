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
  'Overpayment',
  'OverpaymentDetails',
  'PrevoyanceEventDetails',
  'AniDashboard',
  'SurcoSuspicionFlowConfirmation',
  // Documents
  // Coverage
  'SubscribeOption',
  // Cards and profile
  'KivoCard',
  'KivoCards',
  'KivoPaymentCardRecoveryDetails',
  'BeneficiaryProfile',
  'UpdateBeneficiarySettlementIban',
  'Notifications',
  // Help
  'Help',
  'HelpArticle',
  'HelpContent',
  'HelpSectionV2',
  'PolicyNotStartedHelp',
  'PolicyEndedHelp',
  'HospitalTypeOfVisitDialog',
  'ContactCare',
  'ContactCareModal',
  'IntercomWebComposer',
  // Care
  'MedicalChat',
  'ClinicPresentation',
  'MedicalConversation',
  'KivoMap',
  'DoctorDetails',
] as const

/** What leads to a route asks this first, and is left out or can't be pressed. */
export const isBuilt = (name: FrRouteName) => !(notBuilt as readonly string[]).includes(name)
