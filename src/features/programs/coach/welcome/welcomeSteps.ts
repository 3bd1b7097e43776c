/** What the way through the days tells, in this order, and where a programme has the words for it. */
export const welcomeSteps = [
  { step: 'Intro', message: 'introStepMessage' },
  { step: 'Coach', message: 'coachStepMessage' },
  { step: 'RewardIcons', message: 'rewardStepMessage' },
  { step: 'Day1', message: 'day1StepMessage' },
] as const

export type PostSurveyFlowStep = (typeof welcomeSteps)[number]['step']
