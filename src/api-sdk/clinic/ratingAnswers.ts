/**
 * Lists the answers to the survey questions that ChatSurveyData carries, already in the snake case
 * in which they are posted. Some questions have an object to read the values from, while the
 * others are types only and leave nothing to loop over at run time. The scales for clarity, trust
 * and empathy run from worst to best by position, not by text: compared as strings,
 * 'perfectly_clear' would come before 'somewhat_clear'.
 */
export const MedicalConversationRatingClarityAnswer = {
  NotClearAtAll: 'not_clear_at_all',
  NotVeryClear: 'not_very_clear',
  SomewhatClear: 'somewhat_clear',
  PerfectlyClear: 'perfectly_clear',
} as const
export type MedicalConversationRatingClarityAnswer =
  (typeof MedicalConversationRatingClarityAnswer)[keyof typeof MedicalConversationRatingClarityAnswer]

export const MedicalConversationRatingTrustAnswer = {
  NotTrustedAtAll: 'not_trusted_at_all',
  NotVeryTrusted: 'not_very_trusted',
  SomewhatTrusted: 'somewhat_trusted',
  PerfectlyTrusted: 'perfectly_trusted',
} as const
export type MedicalConversationRatingTrustAnswer =
  (typeof MedicalConversationRatingTrustAnswer)[keyof typeof MedicalConversationRatingTrustAnswer]

export const MedicalConversationRatingEmpathyAnswer = {
  NotHeardAtAll: 'not_heard_at_all',
  NotVeryHeard: 'not_very_heard',
  SomewhatHeard: 'somewhat_heard',
  PerfectlyHeard: 'perfectly_heard',
} as const
export type MedicalConversationRatingEmpathyAnswer =
  (typeof MedicalConversationRatingEmpathyAnswer)[keyof typeof MedicalConversationRatingEmpathyAnswer]

/**
 * Choices rather than a scale. 'nothing' is an answer the member gave, whereas a question that
 * wasn't asked has no field.
 */
export const MedicalConversationRatingEfficacyAnswer = {
  SelfMonitoring: 'self_monitoring',
  VideoConsultation: 'video_consultation',
  InPersonConsultation: 'in_person_consultation',
  GoToHospitalOrEmergencyCall: 'go_to_hospital_or_emergency_call',
  Nothing: 'nothing',
  Other: 'other',
} as const
export type MedicalConversationRatingEfficacyAnswer =
  (typeof MedicalConversationRatingEfficacyAnswer)[keyof typeof MedicalConversationRatingEfficacyAnswer]

export type HelpAnswer = 'yes_completely' | 'yes_partly' | 'no'

/** What the member would have done without the conversation. */
export type AlternativeAnswer =
  | 'nothing'
  | 'on_my_own'
  | 'ask_pharmacy'
  | 'ask_chatgpt'
  | 'consult_doctor'
  | 'teleconsult'
  | 'emergency_room'
  | 'other'

/**
 * Runs from best to worst, the reverse of the clarity, trust and empathy scales.
 */
export type FollowUpAnswer =
  'helpful_very_much' | 'helpful_partly' | 'not_helpful_so_much' | 'not_helpful_at_all'
