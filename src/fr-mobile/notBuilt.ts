/** Routes that something leads to, but that have no screen yet. Take a line out when its screen comes. */
export const notBuilt = [
  // Tabs
  'ShopTab',
  // Account states
  'EmployeeOnboardingSSNScan',
  'EmployeeOnboardingName',
  'EmployeeOnboardingSSN',
  'EmployeeOnboardingBirthday',
  'EmployeeOnboardingAddress',
  'EmployeeOnboardingTerms',
  'EmployeeOnboardingReimbursement',
  'EmployeeOnboardingBillingIban',
  'EmployeeStillInsuredInPreviousCompany',
  'EmployeeStillExemptedInPreviousCompany',
  'BeneficiaryAndInvitedSumUp',
  'EmployeeExemption',
  'FinishExemptingOnWeb',
  'Exempted',
  'EndedExempted',
  'InvalidAccount',
  'AdminDashboard',
  // Cards and profile
  'Notifications',
  // Help
  'IntercomWebComposer',
  // Shop
  'EyewearOpticalNetwork',
  // Care
  'ProactiveCareNotificationInfo',
] as const
