const STEPS = [
  'EmployeeOnboardingIntroduction',
  'EmployeeOnboardingName',
  'EmployeeOnboardingBirthdate',
  'EmployeeOnboardingAddress',
  'EmployeeOnboardingTerms',
] as const

export type Step = (typeof STEPS)[number]

/** No step is skipped: who comes back confirms the saved answers one by one. */
export const stepAfter = (step: Step): Step | 'Dashboard' => STEPS[STEPS.indexOf(step) + 1] ?? 'Dashboard'
