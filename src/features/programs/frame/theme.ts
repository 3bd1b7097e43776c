import type { HealthProgramTheme } from '@/api-sdk/content/programs'

/** What the theme's animations can be told. Nothing when the editors haven't said: then they are told everything. */
export const getSupportedInputsFromTheme = (theme: HealthProgramTheme | null | undefined) =>
  theme?.supportedInputs ? theme.supportedInputs.split(',').map((name) => name.trim()) : undefined

/** Whether the programme's animation receives the member before the survey's first question. */
export const hasSurveyIntroInTheme = (theme: HealthProgramTheme | null | undefined) =>
  getSupportedInputsFromTheme(theme)?.includes('enter_intro') ?? false
