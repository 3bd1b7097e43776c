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
  // Cards and profile
  'Notifications',
  // Help
  'ContactCare',
  'ContactCareModal',
  'ContactKivoScreen',
  'CareContactsSummaryScreen',
  'CallCareForm',
  'CallbackSuccessView',
  'IntercomWebComposer',
  // Shop
  'EyewearOpticalNetwork',
  // Care
  'ProactiveCareNotificationInfo',
] as const
