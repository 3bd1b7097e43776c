/** Routes that something leads to, but that have no screen yet. Take a line out when its screen comes. */
export const notBuilt = [
  // Tabs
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
  'AniDashboard',
  // Coverage
  'SubscribeOption',
  // Prices and payments
  'EmployeeCoverage',
  'EmployeeBeneficiaryCoverage',
  'IndividualCoverage',
  'IndividualBeneficiaryCoverage',
  'EmployeePricesInfoModal',
  'IndividualPricesInfoModal',
  'UnpaidLeave',
  'Payments',
  'PaymentDetails',
  'InvoiceDetails',
  'BillingRecovery',
  'IndividualTermination',
  // Cards and profile
  'Notifications',
  // Help
  'Help',
  'HelpArticle',
  'HelpContent',
  'HelpSection',
  'HelpSectionV2',
  'KivoPayHelpCenter',
  'PolicyNotStartedHelp',
  'PolicyEndedHelp',
  'ContactCare',
  'ContactCareModal',
  'ContactKivoScreen',
  'CareContactsSummaryScreen',
  'AutomatedAnswersScreen',
  'CallCareForm',
  'CallbackSuccessView',
  'IntercomWebComposer',
  // Shop
  'EyewearOpticalNetwork',
  // Care
  'ProactiveCareNotificationInfo',
] as const
