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
  'IntercomWebComposer',
  // Shop
  'EyewearOpticalNetwork',
  // Care
  'ProactiveCareNotificationInfo',
] as const
