import type { PostSurveyFlow } from '@/api-sdk/content/programJourney'

/** What the way through the days tells, in this order. */
export const POST_SURVEY_FLOW_STEPS = ['Intro', 'Coach', 'RewardIcons', 'Day1'] as const
export type PostSurveyFlowStep = (typeof POST_SURVEY_FLOW_STEPS)[number]

export const wordsOf: Record<PostSurveyFlowStep, (flow: PostSurveyFlow) => string> = {
  Intro: ({ introStepMessage }) => introStepMessage,
  Coach: ({ coachStepMessage }) => coachStepMessage,
  RewardIcons: ({ rewardStepMessage }) => rewardStepMessage,
  Day1: ({ day1StepMessage }) => day1StepMessage,
}
